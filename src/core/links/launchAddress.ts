import { incomingLinks } from '@/platform/incomingLinks'
import { push } from '@/platform/push'

/** What opened the app's window, once that is known. */
export const launch: { address?: string } = {}

/** A link goes before a notification, and a failing source never holds the start. */
export async function findLaunchAddress() {
  // This code may run before there is a window. The link's answer waits for one, the notification's would be that there is none.
  const link = await incomingLinks.getInitialUrl().catch(() => undefined)
  const notification = await push.getInitialUrl().catch(() => undefined)
  launch.address = link || notification || launch.address
}
