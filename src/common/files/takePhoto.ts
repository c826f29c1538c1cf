import { useEffect } from 'react'
import { deviceStore } from '@/base/storage/AppStorage'
import { useToasts } from '@/design-system/toasts/useToasts'
import { translate } from '@/i18n/useTranslation'
import { pickers } from '@/platform/pickers'

export const CAMERA_TOAST_ID = 'LaunchCameraErrorToast'

/** Set while the camera is open. It needs so much memory that Android may end the app behind it; the photo is then lost. */
const CAMERA_IS_OPEN = 'camera-is-open'

export async function takePhoto() {
  deviceStore.set(CAMERA_IS_OPEN, 'true')
  try {
    return await pickers.takePhoto()
  } finally {
    deviceStore.remove(CAMERA_IS_OPEN)
  }
}

/** Tells who comes back from the camera to an app that has started anew to take the photo again. */
export function useTellLostPhoto() {
  useEffect(() => {
    if (!deviceStore.contains(CAMERA_IS_OPEN)) return
    deviceStore.remove(CAMERA_IS_OPEN)
    const description = translate('common.camera.photoLostMessage')
    useToasts.getState().show({ description }, { type: 'warning', id: CAMERA_TOAST_ID, duration: 0 })
  }, [])
}
