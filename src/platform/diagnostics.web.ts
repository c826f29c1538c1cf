import type { Diagnostics } from './diagnostics.types'

/** The icon's number cannot be read back from a browser. */
let badge = 0

/** A browser has no push service of the app; its own notifications need no channel. */
export const diagnostics: Diagnostics = {
  packageName: location.host,
  device: { model: navigator.platform, system: 'Browser', hasLowMemory: false },
  firebase: {},
  getMessagingToken: async () => null,
  getApnsToken: async () => null,
  getBadge: async () => badge,
  async setBadge(count) {
    badge = count
    await navigator.setAppBadge?.(count)
  },
  async displayNotification({ title, body }) {
    if ((await Notification.requestPermission()) === 'granted') new Notification(title, { body })
  },
  logEvent: () => {},
}
