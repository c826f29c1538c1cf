import { useEffect, useEffectEvent } from 'react'
import { navigationRef } from '@/core/links/navigationRef'
import { closeLoginPage } from '@/core/session/login-page/useEmbeddedLoginStore'
import { closeDialogs } from '@/platform/closeDialogs'
import { getObstacles } from './getObstacles'
import { canCover, getNextPrompt, type PromptKind, type WaitingPrompts } from './promptTurns'

type Request = { dueAt: number; open: () => unknown }

const requests = new Map<PromptKind, Request>()
let timer: ReturnType<typeof setTimeout> | undefined
/**
 * The pause after a prompt has opened or the navigation has changed. By its end the navigation knows the new screen and
 * every waiting prompt has asked for a turn, so the next one opens neither too early nor out of order.
 */
const OPENING_MS = 500
let freeAt = 0

function takeTurns() {
  clearTimeout(timer)
  if (!navigationRef.isReady()) return
  const now = performance.now()
  const waiting: WaitingPrompts = Object.fromEntries([...requests].map(([kind, { dueAt }]) => [kind, dueAt]))
  const obstacles = getObstacles()
  if (now < freeAt) obstacles.push('task')
  const next = getNextPrompt(waiting, obstacles, now)
  if (next) {
    const { open } = requests.get(next)!
    requests.delete(next)
    freeAt = now + OPENING_MS
    // The system's dialogs and the login page lie above all screens, so they would hide this prompt.
    if (canCover(next, ['play'])) {
      closeDialogs()
      // A player who is already logging in again knows about the logout, so the login page stays.
      if (next !== 'autoLogout') closeLoginPage()
    }
    open()
  }
  const times = [...requests.values()].map(({ dueAt }) => dueAt).concat(freeAt)
  const nextAt = Math.min(...times.filter(time => time > now))
  if (requests.size && nextAt < Infinity) timer = setTimeout(takeTurns, nextAt - now)
}

/** Waits until all prompts of the same moment have asked for a turn, so that the most important one opens first. */
const takeTurnsSoon = () => queueMicrotask(takeTurns)

navigationRef.addListener('ready', takeTurns)
navigationRef.addListener('state', () => {
  freeAt = performance.now() + OPENING_MS
  takeTurns()
})

/** Whether a prompt of this kind could open over what is open now. */
export const canOpenNow = (kind: PromptKind) => canCover(kind, getObstacles())

/** Opens something when its turn comes, which may be at once. Returns a function that withdraws the request. */
export function askForTurn(kind: PromptKind, open: () => unknown, delayMs = 0) {
  const request = { dueAt: performance.now() + delayMs, open }
  requests.set(kind, request)
  takeTurnsSoon()
  return () => {
    if (requests.get(kind) !== request) return
    requests.delete(kind)
    takeTurnsSoon()
  }
}

/**
 * Opens something by itself when its turn comes, once for each reason. If the reason is gone by then nothing opens, so
 * `open` is also the place to note that the player has seen it.
 */
export function usePrompt(kind: PromptKind, reason: unknown, open: () => unknown, delayMs = 0) {
  const openNow = useEffectEvent(open)
  useEffect(() => (reason ? askForTurn(kind, () => openNow(), delayMs) : undefined), [kind, reason, delayMs])
}
