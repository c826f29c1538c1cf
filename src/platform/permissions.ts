import { Camera, type PermissionResponse } from 'expo-camera'
import { Platform } from 'react-native'

/** The app can ask again for a "denied" permission. A "blocked" one can only be changed in the system settings. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

const calls = {
  camera: {
    check: () => Camera.getCameraPermissionsAsync(),
    request: () => Camera.requestCameraPermissionsAsync(),
  },
}
export type Permission = keyof typeof calls

function getStatus({ granted, status, canAskAgain }: PermissionResponse): PermissionStatus {
  if (granted) return 'granted'
  // A browser never asks again after a refusal, whatever it reports.
  const canAsk = canAskAgain && (status !== 'denied' || Platform.OS !== 'web')
  return canAsk ? 'denied' : 'blocked'
}

export const permissions = {
  check: async (permission: Permission) => getStatus(await calls[permission].check()),
  request: async (permission: Permission) => getStatus(await calls[permission].request()),
}
