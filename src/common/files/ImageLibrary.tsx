import type { ReactNode } from 'react'
import { pickers } from '@/platform/pickers'
import type { PickedFile } from './PickedFile'
import { useFileLauncher } from './useFileLauncher'

type ImageLibraryProps = {
  onPickedFile?: (file: PickedFile) => unknown
  render: (actions: { launchImageLibrary: () => Promise<void> }) => ReactNode
}

/** Gives its content the action that opens the photos of the device. */
export function ImageLibrary({ onPickedFile, render }: ImageLibraryProps) {
  const launchImageLibrary = useFileLauncher(launcher, onPickedFile)
  return render({ launchImageLibrary })
}

const launcher = {
  name: '🌄 ImageLibrary',
  toastId: 'LaunchImageLibraryErrorToast',
  errorText: 'common.imageLibrary.launchImageLibraryErrorMessage',
  pick: pickers.pickFromLibrary,
} as const
