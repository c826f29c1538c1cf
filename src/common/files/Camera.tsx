import type { ReactNode } from 'react'
import { CameraPermissionAlert } from './CameraPermissionAlert'
import type { PickedFile } from './PickedFile'
import { CAMERA_TOAST_ID, takePhoto } from './takePhoto'
import { useFileLauncher } from './useFileLauncher'

type CameraProps = {
  onPickedFile?: (file: PickedFile) => unknown
  render: (actions: { onSubmit: () => Promise<void> }) => ReactNode
}

/** Gives its content the action that takes a photo, once the player has allowed the camera. */
export function Camera({ onPickedFile, render }: CameraProps) {
  const launchCamera = useFileLauncher(launcher, onPickedFile)
  return <CameraPermissionAlert onPermissionGranted={launchCamera} render={render} />
}

const launcher = {
  name: '📷 Camera',
  toastId: CAMERA_TOAST_ID,
  errorText: 'common.camera.launchCameraErrorMessage',
  pick: takePhoto,
} as const
