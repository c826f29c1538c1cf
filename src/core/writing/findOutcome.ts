import { onlineManager } from '@tanstack/react-query'
import { wait } from '@/core/base/time/wait'
import { waitAtMost } from '@/core/base/time/waitAtMost'
import { mayHaveArrived, NotSentError } from '@/store/outage'

/** How to find out whether a change was made although its answer got lost. */
export type LookUp<Input, Result, Before> = {
  /** For which inputs a lost answer may have changed anything; for all unless given. */
  isFor?: (input: Input) => boolean
  /** For payments and the like: what a sleeping phone has held up is not sent hours later. */
  expires?: boolean
  /** Read just before sending, so that an older change isn't taken for this one. */
  before?: (input: Input) => Promise<Before>
  /** Runs right before sending, if the read before it came in time. */
  begin?: (input: Input, before: Before) => void
  /** What the write would have answered, or true where that is nothing; false while the back end knows of no such change. */
  find: (input: Input, before: Before) => Promise<Result | boolean>
}

export type Outcome<Result> =
  | { kind: 'done'; result: Result }
  | { kind: 'refused'; error: unknown }
  /** Nobody knows yet whether the change was made. */
  | { kind: 'unknown' }

/** The longest wait for one read of a look-up. */
const LONGEST_READ_MS = 5000
/** A bank or the back end's copies may take a moment until they know of a change. */
const PAUSES_MS = [0, 1500, 3000]

async function readBefore<Input, Result, Before>({ before }: LookUp<Input, Result, Before>, input: Input) {
  try {
    return { state: (await before?.(input)) as Before }
  } catch {
    return undefined
  }
}

async function look<Result>(find: () => Promise<Result | boolean>, isWanted: () => boolean) {
  for (const pause of PAUSES_MS) {
    await wait(pause)
    if (!isWanted()) return undefined
    // Each try has a limit of its own: on a phone that slept, one for all would end before the next try.
    const result = await waitAtMost(
      LONGEST_READ_MS,
      find().then(
        found => found !== false && { answer: (found === true ? undefined : found) as Result },
        () => undefined,
      ),
    )
    if (result) return result
  }
  return undefined
}

/** Sends a change. Where its answer gets lost the look-up may still find it; otherwise this fails as the change did. */
export async function sendOrFind<Input, Result, Before>(
  input: Input,
  send: () => Promise<Result>,
  lookUp: LookUp<Input, Result, Before> | undefined,
  isWanted: () => boolean,
): Promise<Result> {
  const canLookUp = onlineManager.isOnline() && lookUp && (lookUp.isFor?.(input) ?? true)
  const askedAt = Date.now()
  const before = canLookUp && (await waitAtMost(LONGEST_READ_MS, readBefore(lookUp, input)))
  // Timers stand still in a hidden app, so the wait may have been much longer.
  if (lookUp?.expires && Date.now() - askedAt > 2 * LONGEST_READ_MS) throw new NotSentError('It comes too late')
  if (before) lookUp!.begin?.(input, before.state)
  try {
    return await send()
  } catch (error) {
    const found = before && mayHaveArrived(error) && (await look(() => lookUp!.find(input, before.state), isWanted))
    if (!found) throw error
    return found.answer
  }
}

/**
 * Sends a change and tells what became of it. The outcome is "unknown" if the answer got lost and the look-up doesn't
 * find the change.
 */
export async function findOutcome<Input, Result, Before>(
  ...change: Parameters<typeof sendOrFind<Input, Result, Before>>
): Promise<Outcome<Result>> {
  const [input, , lookUp] = change
  // Without a connection nothing leaves the device.
  const mayGetLost = onlineManager.isOnline() && (lookUp?.isFor?.(input) ?? true)
  try {
    return { kind: 'done', result: await sendOrFind(...change) }
  } catch (error) {
    return mayGetLost && mayHaveArrived(error) ? { kind: 'unknown' } : { kind: 'refused', error }
  }
}
