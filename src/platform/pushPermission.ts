import { PermissionsAndroid, Platform } from 'react-native'
import notifee, { AuthorizationStatus } from 'react-native-notify-kit'
import type { PermissionStatus } from './permissions'

const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS
/** Since Android 13 this is a permission like others, which may be asked for twice. */
const isAndroidPermission = Platform.OS === 'android' && Platform.Version >= 33

const answers = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const
const settings: Record<AuthorizationStatus, PermissionStatus> = {
  [AuthorizationStatus.NOT_DETERMINED]: 'denied',
  [AuthorizationStatus.DENIED]: 'blocked',
  [AuthorizationStatus.AUTHORIZED]: 'granted',
  [AuthorizationStatus.PROVISIONAL]: 'limited',
}

/** Whether the device shows messages of the app. */
export const pushPermission = {
  async check(): Promise<PermissionStatus> {
    if (isAndroidPermission) return (await PermissionsAndroid.check(POST_NOTIFICATIONS)) ? 'granted' : 'denied'
    return settings[(await notifee.getNotificationSettings()).authorizationStatus]
  },
  async request(): Promise<PermissionStatus> {
    if (isAndroidPermission) return answers[await PermissionsAndroid.request(POST_NOTIFICATIONS)]
    return settings[(await notifee.requestPermission()).authorizationStatus]
  },
}
