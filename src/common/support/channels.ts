import { supportChat } from '@/platform/supportChat'

/** How many screens hold each channel. */
const holders = new Map<string, number>()
let currentKey: string | undefined
let lastStep: Promise<unknown> = Promise.resolve()

/** Steps run one after the other; a failed one doesn't hold up the next. */
function enqueue(step: () => Promise<void>) {
  const result = lastStep.then(step)
  lastStep = result.catch(() => {})
  return result
}

export function initialize(channelKey: string) {
  holders.set(channelKey, (holders.get(channelKey) ?? 0) + 1)
  return enqueue(() => {
    currentKey = channelKey
    return supportChat.initialize(channelKey)
  })
}

/**
 * Ends one `initialize`, once the farewell is said. A screen that has taken the channel over meanwhile keeps it,
 * as does another channel.
 */
export function reset(channelKey: string, farewell?: Promise<unknown>) {
  const remaining = Math.max((holders.get(channelKey) ?? 0) - 1, 0)
  holders.set(channelKey, remaining)
  return enqueue(async () => {
    await farewell
    if (remaining || currentKey !== channelKey) return
    currentKey = undefined
    await supportChat.reset()
  })
}
