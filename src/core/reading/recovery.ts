import { focusManager, onlineManager } from '@tanstack/react-query'
import { waitAtMost } from '@/core/base/time/waitAtMost'

const FIRST_PAUSE_MS = 2000
const LONGEST_PAUSE_MS = 60_000
const PATIENCE_MS = 15_000

/** Asks once more, and tells what came of it. */
type Attempt = () => Promise<'answered' | 'unanswered' | 'unwanted'>

const attempts = new Map<unknown, Attempt>()
let pauseMs = FIRST_PAUSE_MS
let timer: ReturnType<typeof setTimeout> | undefined
let isRunning = false

const canAsk = () => focusManager.isFocused() && onlineManager.isOnline()

function plan(delayMs: number) {
  clearTimeout(timer)
  if (!isRunning) timer = setTimeout(() => void run(), delayMs)
}

async function ask([key, attempt]: [unknown, Attempt]) {
  const outcome = (await waitAtMost(PATIENCE_MS, attempt())) ?? 'unanswered'
  attempts.delete(key)
  // Goes to the end of the queue, so that a read that always fails doesn't keep the others waiting.
  if (outcome === 'unanswered') attempts.set(key, attempt)
  return outcome
}

/** Repeats one request to find out whether the outage is over. The others follow once it has been answered. */
async function run() {
  if (!canAsk()) return
  isRunning = true
  let outcome: Awaited<ReturnType<Attempt>> = 'unwanted'
  for (const entry of attempts) {
    outcome = await ask(entry)
    if (outcome !== 'unwanted') break
  }
  if (outcome === 'answered') await Promise.all([...attempts].map(ask))
  pauseMs = outcome === 'answered' ? FIRST_PAUSE_MS : Math.min(pauseMs * 2, LONGEST_PAUSE_MS)
  isRunning = false
  if (attempts.size) plan(pauseMs)
}

const resume = () => canAsk() && attempts.size > 0 && plan(0)
focusManager.subscribe(resume)
onlineManager.subscribe(resume)

/**
 * Repeats what failed for want of an answer, with growing pauses, until there is one. A hidden app and one without a
 * connection ask nothing, and go on when that is over.
 */
export function tryLater(key: unknown, attempt: Attempt) {
  if (attempts.has(key)) return
  attempts.set(key, attempt)
  pauseMs = FIRST_PAUSE_MS
  plan(pauseMs)
}
