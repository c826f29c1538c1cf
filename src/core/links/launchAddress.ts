import { incomingLinks } from '@/platform/incomingLinks'
import { push } from '@/platform/push'

/** What opened the app's window, once that is known. */
export const launch: { address?: string } = {}

/** A link goes before a notification, and a failing source never holds the start. */
export async function findLaunchAddress() {
  // Android may still be opening the window. Only the question for the link waits for it, so that one comes first.
  const link = await incomingLinks.getInitialUrl().catch(() => undefined)
  const notification = await push.getInitialUrl().catch(() => undefined)
  // During development React runs this twice, and a notification is told only once.
  launch.address = link || notification || launch.address
}
