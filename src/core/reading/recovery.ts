import { focusManager, onlineManager } from '@tanstack/react-query'
import { waitAtMost } from '@/base/time/waitAtMost'
import { useAuthStore } from '@/login/useAuthStore'
import { isInMaintenance } from '@/store/maintenance'

const FIRST_PAUSE_MS = 2000
const LONGEST_PAUSE_MS = 60_000
const PATIENCE_MS = 15_000

/** Asks once more, and tells what came of it. */
type Attempt = () => Promise<'answered' | 'unanswered' | 'unwanted'>

const attempts = new Map<unknown, Attempt>()
let pauseMs = FIRST_PAUSE_MS
let timer: ReturnType<typeof setTimeout> | undefined
let isRunning = false

const canAsk = () => focusManager.isFocused() && onlineManager.isOnline() && !isInMaintenance()

function plan(delayMs: number, isOver = false) {
  clearTimeout(timer)
  if (!isRunning) timer = setTimeout(() => void run(isOver), delayMs)
}

async function ask([key, attempt]: [unknown, Attempt]) {
  const outcome = (await waitAtMost(PATIENCE_MS, attempt())) ?? 'unanswered'
  attempts.delete(key)
  // Goes to the end of the queue, so that a read that always fails doesn't keep the others waiting.
  if (outcome === 'unanswered') attempts.set(key, attempt)
  return outcome
}

/**
 * Repeats one request to find out whether the outage is over. The others follow once it has been answered, or if somebody
 * has said so already.
 */
async function run(isOver: boolean) {
  if (!canAsk()) return
  isRunning = true
  let outcome: Awaited<ReturnType<Attempt>> = 'unwanted'
  for (const entry of isOver ? [] : attempts) {
    outcome = await ask(entry)
    if (outcome !== 'unwanted') break
  }
  if (isOver || outcome === 'answered') await Promise.all([...attempts].map(ask))
  pauseMs = outcome === 'answered' ? FIRST_PAUSE_MS : Math.min(pauseMs * 2, LONGEST_PAUSE_MS)
  isRunning = false
  if (attempts.size) plan(pauseMs)
}

const resume = () => canAsk() && attempts.size > 0 && plan(0)
focusManager.subscribe(resume)
onlineManager.subscribe(resume)
useAuthStore.subscribe((_, before) => {
  if (before.auth.precondition === 'Maintenance' && canAsk() && attempts.size > 0) plan(0, true)
})

/**
 * Repeats what failed for want of an answer, with growing pauses, until there is one. A hidden app, one without a
 * connection and one in maintenance ask nothing, and go on when that is over.
 */
export function tryLater(key: unknown, attempt: Attempt) {
  if (attempts.has(key)) return
  attempts.set(key, attempt)
  pauseMs = FIRST_PAUSE_MS
  plan(pauseMs)
}
