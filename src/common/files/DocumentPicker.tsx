import type { ReactNode } from 'react'
import { pickers } from '@/platform/pickers'
import type { PickedFile } from './PickedFile'
import { useFileLauncher } from './useFileLauncher'

type DocumentPickerProps = {
  onPickedFile?: (file: PickedFile) => unknown
  render: (actions: { launchDocumentPicker: () => Promise<void> }) => ReactNode
}

/** Gives its content the action that opens the files of the device: pictures and PDF documents. */
export function DocumentPicker({ onPickedFile, render }: DocumentPickerProps) {
  const launchDocumentPicker = useFileLauncher(launcher, onPickedFile)
  return render({ launchDocumentPicker })
}

const launcher = {
  name: '📂 DocumentPicker',
  toastId: 'LaunchDocumentPickerErrorToast',
  errorText: 'common.documentPicker.launchDocumentPickerErrorMessage',
  pick: pickers.pickDocument,
} as const
