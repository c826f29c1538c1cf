import { incomingLinks } from '@/platform/incomingLinks'
import { push } from '@/platform/push'

/** What opened the app, once the start has found out. */
export const launch: { address?: string } = {}

/** A link goes before a notification, and a failing source never holds the start. */
export async function findLaunchAddress() {
  const sources = [incomingLinks.getInitialUrl(), push.getInitialUrl()]
  const [link, notification] = await Promise.all(sources.map(source => source.catch(() => undefined)))
  launch.address = link || notification || undefined
}
