import type { ReactNode } from 'react'
import { pickers } from '@/platform/pickers'
import { CameraPermissionAlert } from './CameraPermissionAlert'
import type { PickedFile } from './PickedFile'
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
  toastId: 'LaunchCameraErrorToast',
  errorText: 'common.camera.launchCameraErrorMessage',
  pick: pickers.takePhoto,
} as const
