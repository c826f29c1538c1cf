import type { Diagnostics } from './diagnostics.types'

/** A browser has no push service of the app; its own notifications need no channel. */
export const diagnostics: Diagnostics = {
  packageName: location.host,
  device: { model: navigator.platform, system: 'Browser', hasLowMemory: false },
  firebase: {},
  getMessagingToken: async () => null,
  getApnsToken: async () => null,
  // It cannot be read back here.
  getBadge: async () => 0,
  async displayNotification({ title, body }) {
    if ((await Notification.requestPermission()) === 'granted') new Notification(title, { body })
  },
  logEvent: () => {},
}
