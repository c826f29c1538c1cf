import { supportChat } from '@/platform/supportChat'

const RETRY_MS = 5000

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

const open = (channelKey: string) =>
  enqueue(() => {
    currentKey = channelKey
    return supportChat.initialize(channelKey)
  })

export function initialize(channelKey: string) {
  holders.set(channelKey, (holders.get(channelKey) ?? 0) + 1)
  return open(channelKey)
}

/** The same for a screen: it fails without a connection, and is then repeated until the returned function is called. */
export function keepInitializing(channelKey: string, onReady: () => void, onFailure: (error: unknown) => void) {
  let isWanted = true
  const finish = () => isWanted && onReady()
  function repeat(error: unknown) {
    onFailure(error)
    setTimeout(() => isWanted && open(channelKey).then(finish, repeat), RETRY_MS)
  }
  initialize(channelKey).then(finish, repeat)
  return () => {
    isWanted = false
  }
}

/**
 * Undoes one `initialize` once `farewell`, such as a logout, has finished. The channel stays open if another screen
 * uses it by then, and a different channel is not closed.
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
