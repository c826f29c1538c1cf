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
 * A screen takes a moment until the navigation knows of it, and until all that waits for it has asked for a turn: the
 * next prompt must open neither beside it nor before a weightier one.
 */
const OPENING_MS = 500
let freeAt = 0

function takeTurns() {
  clearTimeout(timer)
  if (!navigationRef.isReady()) return
  const now = Date.now()
  const waiting: WaitingPrompts = Object.fromEntries([...requests].map(([kind, { dueAt }]) => [kind, dueAt]))
  const obstacles = getObstacles()
  if (now < freeAt) obstacles.push('task')
  const next = getNextPrompt(waiting, obstacles, now)
  if (next) {
    const { open } = requests.get(next)!
    requests.delete(next)
    freeAt = now + OPENING_MS
    // These lie above all screens, and would hide what may cover even a game.
    if (canCover(next, ['page'])) {
      closeDialogs()
      // Whoever is logging in again knows of the logout.
      if (next !== 'autoLogout') closeLoginPage()
    }
    open()
  }
  const times = [...requests.values()].map(({ dueAt }) => dueAt).concat(freeAt)
  const nextAt = Math.min(...times.filter(time => time > now))
  if (requests.size && nextAt < Infinity) timer = setTimeout(takeTurns, nextAt - now)
}

/** What asks for a turn in the same moment is weighed together, whoever asks first. */
const takeTurnsSoon = () => queueMicrotask(takeTurns)

navigationRef.addListener('ready', takeTurns)
navigationRef.addListener('state', () => {
  freeAt = Date.now() + OPENING_MS
  takeTurns()
})

/** Whether a prompt of this kind could open over what is open now. */
export const canOpenNow = (kind: PromptKind) => canCover(kind, getObstacles())

/** For what opens by a timer: its turn may come at once. Gives what takes the request back. */
export function askForTurn(kind: PromptKind, open: () => unknown, delayMs = 0) {
  const request = { dueAt: Date.now() + delayMs, open }
  requests.set(kind, request)
  takeTurnsSoon()
  return () => {
    if (requests.get(kind) !== request) return
    requests.delete(kind)
    takeTurnsSoon()
  }
}

/**
 * Opens something by itself when its turn comes, once for each reason. What has lost its reason meanwhile never opens, so
 * `open` is also the place to note that it was seen.
 */
export function usePrompt(kind: PromptKind, reason: unknown, open: () => unknown, delayMs = 0) {
  const openNow = useEffectEvent(open)
  useEffect(() => (reason ? askForTurn(kind, () => openNow(), delayMs) : undefined), [kind, reason, delayMs])
}
