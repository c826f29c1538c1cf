import { PermissionsAndroid, Platform } from 'react-native'
import type { PermissionStatus } from './permissions'

const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS
/** Before Android 13 apps need not ask. */
const isGivenToAll = Number(Platform.Version) < 33
const answers = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const

/** Whether the device shows messages of the app. */
export const pushPermission = {
  check: async (): Promise<PermissionStatus> =>
    isGivenToAll || (await PermissionsAndroid.check(POST_NOTIFICATIONS)) ? 'granted' : 'denied',
  request: async (): Promise<PermissionStatus> => answers[await PermissionsAndroid.request(POST_NOTIFICATIONS)],
}
