import type { AnnualUserReport } from '@/store/operations/account'
import type { TransactionHistoryItem } from '@/store/operations/transactions'
import type { ETxType } from '../src/base/enums'
import type { CatalogueGame } from './games'
import { createRandom } from './pictures/seeded'
import type { Player } from './players'

const HOUR = 3600
const DAY = 24 * HOUR
const PAST_DAYS = 730
const now = () => Math.floor(Date.now() / 1000)
const toCents = (amount: number) => Math.round(amount * 100) / 100

/** Why money moved, and in which game. */
export type Cause = { type: ETxType; gameName?: string }
export type Movement = TransactionHistoryItem & Cause

type Event = Cause & { timestamp: number; balance: number; bonus?: number }

/** What a player has played, paid and been paid. */
export const createHistoryState = () => ({
  /** Since the world began, newest first. */
  movements: [] as Movement[],
  /** Before that; made when first asked for. */
  past: undefined as Movement[] | undefined,
  /** How long it takes to make a yearly report. */
  reportMs: 3000,
  /** When the parts of each year's report are ready, in milliseconds. */
  reports: new Map<number, { figuresAt: number; documentAt: number }>(),
})

export function recordMovement({ balance: { totalCash, totalPromo }, history }: Player, amount: number, cause: Cause) {
  history.movements.unshift({
    ...cause,
    id: 100_000 + history.movements.length,
    balance: toCents(amount),
    totalBalance: totalCash,
    bonus: 0,
    totalBonus: totalPromo,
    timestamp: now(),
  })
}

/** Two years of visits, each with a few rounds, newest first. They are the same in every world, but for the clock. */
function imagineVisits({ email, recentGames }: Player, games: CatalogueGame[]) {
  const random = createRandom(email)
  const favourites = games.filter(({ id }) => recentGames.includes(id))
  const events: Event[] = []
  const end = now()
  for (
    let time = end - HOUR / 2;
    time > end - PAST_DAYS * DAY;
    time -= random(8, time > end - 10 * DAY ? 14 : 100) * HOUR
  ) {
    const gameName = favourites[Math.floor(random(0, favourites.length))]?.name
    const stake = [0.5, 1, 2, 5][Math.floor(random(0, 4))]!
    const add = (type: ETxType, balance: number, game?: string) => {
      events.push({ type, balance: toCents(balance), gameName: game, timestamp: Math.floor(time) })
      time -= random(20, 400)
    }
    if (random() < 0.1) add('CashbackWin', random(1, 6))
    if (random() < 0.1) add('FreeSpinsWinningsPayout', random(1, 9))
    for (let round = random(4, 11); round > 0; round--) {
      if (random() < 0.35) add(random() < 0.08 ? 'BoostedWin' : 'Win', stake * random(0.4, 3.2), gameName)
      add('Bet', -stake, gameName)
    }
    if (random() < 0.1) add('TournamentPayout', 10, 'Evening Tournament')
    add('Deposit', [20, 50, 100][Math.floor(random(0, 3))]!)
  }
  return events
}

/** Invents the movements before the world began, back from the balance at that time, which never falls below 0. */
function createPast(player: Player, games: CatalogueGame[]) {
  const { history, balance, withdrawals, startup } = player
  // Whoever has never logged out is here for the first time.
  if (!startup.lastLogoutTime) return []
  const moved = history.movements.reduce((sum, movement) => sum + movement.balance, 0)
  let totalBalance = toCents(balance.totalCash - moved)
  let totalBonus = balance.totalPromo
  let id = 99_999
  const events: Event[] = [
    ...imagineVisits(player, games),
    ...withdrawals.pending
      .filter(({ timestamp }) => timestamp < now() - HOUR)
      .map(({ timestamp, amount }) => ({ type: 'Withdrawal' as const, balance: -amount, timestamp })),
    { type: 'Promo', balance: 0, bonus: totalBonus, timestamp: now() - 2 * DAY },
  ]
  return events
    .sort((a, b) => b.timestamp - a.timestamp)
    .flatMap(({ bonus = 0, ...event }): Movement[] => {
      if (event.balance > totalBalance || (!event.balance && !bonus)) return []
      const movement = { ...event, id: id--, bonus, totalBalance, totalBonus }
      totalBalance = toCents(totalBalance - event.balance)
      totalBonus -= bonus
      return [movement]
    })
}

/** Every movement of a player's money, newest first. */
export function listMovements(player: Player, games: CatalogueGame[]) {
  const { history } = player
  history.past ??= createPast(player, games)
  return [...history.movements, ...history.past]
}

const bonusTypes: ETxType[] = ['Promo', 'CashbackWin', 'FreeSpinsWinningsPayout']

/** The sums of a period; `movements` are newest first. */
export function summarize(movements: Movement[]) {
  const sum = (isWanted: (movement: Movement) => boolean) =>
    toCents(movements.filter(isWanted).reduce((total, { balance, bonus }) => total + Math.abs(balance + bonus), 0))
  const first = movements.at(-1)
  const initialBalance = first ? toCents(first.totalBalance - first.balance) : 0
  const finalBalance = movements[0]?.totalBalance ?? 0
  return {
    initialBalance,
    finalBalance,
    deposits: sum(({ type }) => type === 'Deposit'),
    withdrawals: sum(({ type }) => type === 'Withdrawal'),
    stake: sum(({ type }) => type === 'Bet'),
    won: sum(({ type }) => type.endsWith('Win') && !bonusTypes.includes(type)),
    bonuses: sum(({ type }) => bonusTypes.includes(type)),
  }
}

/** Has a year's report made, unless it is there or under way. */
export function startReport({ history: { reports, reportMs } }: Player, year: number, includeDocument: boolean) {
  const readyAt = Date.now() + reportMs
  const { figuresAt, documentAt } = reports.get(year) ?? { figuresAt: readyAt, documentAt: Infinity }
  reports.set(year, { figuresAt, documentAt: includeDocument ? Math.min(documentAt, readyAt) : documentAt })
}

/** What there is of a year's report by now; nothing until it has been asked for. */
export function getReport(player: Player, games: CatalogueGame[], year: number): AnnualUserReport | undefined {
  const report = player.history.reports.get(year)
  if (!report) return undefined
  if (Date.now() < report.figuresAt) return { year }
  const { initialBalance, finalBalance, deposits, withdrawals, stake, won, bonuses } = summarize(
    listMovements(player, games).filter(({ timestamp }) => new Date(timestamp * 1000).getFullYear() === year),
  )
  return {
    year,
    initialBalance,
    finalBalance,
    totalDeposits: deposits,
    totalWithdrawals: withdrawals,
    totalStake: stake,
    totalWin: won,
    totalBonusesReceived: bonuses,
    ...(Date.now() >= report.documentAt && { documentUri: `https://www.casinos.example/reports/${year}.pdf` }),
  }
}
