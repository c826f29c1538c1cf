import type { PermissionStatus } from './permissions'

const answers = { granted: 'granted', default: 'denied', denied: 'blocked' } as const

/** Whether the browser shows messages of the page. */
export const pushPermission = {
  check: async (): Promise<PermissionStatus> =>
    'Notification' in globalThis ? answers[Notification.permission] : 'unavailable',
  request: async (): Promise<PermissionStatus> => answers[await Notification.requestPermission()],
}
