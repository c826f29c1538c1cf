import { create } from 'zustand'
import { chunk } from '@/base/chunk'
import { getNow } from '@/base/time/clock'
import { waitForRelease } from '@/core/session/holdRequests'
import type { GameJackpotAmount } from '@/store/operations/jackpots'

const BATCH_WINDOW_MS = 1000
const STALE_AFTER_MS = 100_000
const IDS_PER_REQUEST = 100

type GameJackpot = {
  /** In euro; null until it is known, and for games without a jackpot. */
  value: number | null
  fetchedAt: number | null
  /** When a card last asked for it. */
  requestedAt: number
}
type FetchJackpots = (query: { gameIds: number[] }) => Promise<GameJackpotAmount[]>

type GameJackpotsStore = {
  jackpots: Record<number, GameJackpot>
  setFetchFn: (fetchFn: FetchJackpots) => void
  requestJackpot: (gameId: number) => void
}

/** A fresh amount is never read again, a stale one only for a card that has appeared since. */
const isDue = ({ fetchedAt, requestedAt }: GameJackpot, now: number) =>
  fetchedAt === null || (now - fetchedAt > STALE_AFTER_MS && requestedAt > fetchedAt)

/** The jackpots on the game cards. Cards only register; all that do within a second are read together. */
export const useGameJackpotsStore = create<GameJackpotsStore>()((set, get) => {
  let fetchJackpots: FetchJackpots | undefined
  let timer: ReturnType<typeof setTimeout> | undefined

  async function readDueJackpots() {
    await waitForRelease()
    timer = undefined
    if (!fetchJackpots) return
    const now = getNow()
    const dueIds = Object.entries(get().jackpots).flatMap(([id, jackpot]) => (isDue(jackpot, now) ? [Number(id)] : []))
    if (!dueIds.length) return

    const answers = await Promise.all(chunk(dueIds, IDS_PER_REQUEST).map(gameIds => fetchJackpots!({ gameIds })))
    const amounts = new Map(answers.flat().map(({ gameId, amount }) => [gameId, amount]))
    const fetchedAt = getNow()
    set(({ jackpots }) => {
      const next = { ...jackpots }
      for (const id of dueIds) next[id] = { ...next[id]!, value: amounts.get(id) ?? null, fetchedAt }
      return { jackpots: next }
    })
  }

  return {
    jackpots: {},
    setFetchFn: fetchFn => {
      fetchJackpots = fetchFn
    },
    requestJackpot: gameId => {
      // Written in place: no card shows it, and telling all of them for each new one would slow down scrolling.
      const { jackpots } = get()
      jackpots[gameId] = { value: null, fetchedAt: null, ...jackpots[gameId], requestedAt: getNow() }
      // A failed read leaves its games due; the next card to appear starts another.
      timer ??= setTimeout(() => void readDueJackpots().catch(() => undefined), BATCH_WINDOW_MS)
    },
  }
})
