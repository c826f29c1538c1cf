import { createLogger } from '@/base/createLogger'
import { useAction } from '@/base/useAction'
import { useToasts } from '@/design-system/toasts/useToasts'
import type { TextKey } from '@/i18n/Texts'
import { translate } from '@/i18n/useTranslation'
import { forgetPickedFiles } from '@/platform/forgetPickedFiles'
import type { PickedAsset } from '@/platform/pickers'
import type { PickedFile } from './PickedFile'
import { readFileAsBase64 } from './readFileAsBase64'

type Launcher = {
  name: string
  toastId: string
  errorText: Extract<TextKey, `common.${string}.launch${string}`>
  pick: () => Promise<PickedAsset | undefined>
}

/** A phone holds a file some nine times while it turns it into text, and ends the app when its memory is full. */
const MAX_BYTES = 25_000_000

async function pickFile({ pick, toastId }: Launcher, onPickedFile?: (file: PickedFile) => unknown) {
  const asset = await pick()
  if (!asset) return
  if ((asset.size ?? 0) > MAX_BYTES) {
    const description = translate('common.filePicker.tooLarge', { megabytes: MAX_BYTES / 1_000_000 })
    return useToasts.getState().show({ description }, { type: 'error', id: toastId })
  }
  const content = asset.base64 || (await readFileAsBase64(asset.uri))
  if (!content) throw new Error('The file came without its content')
  onPickedFile?.({ content, mimeType: asset.mimeType ?? '', name: asset.name ?? '' })
}

/** Lets the player choose a file and hands it on. A file without content counts as a failure: uploads are limited in number. */
export function useFileLauncher(launcher: Launcher, onPickedFile?: (file: PickedFile) => unknown) {
  return useAction({
    // What is sent is the content. The device needs no copy of it, which may show an identity card.
    run: () => pickFile(launcher, onPickedFile).finally(forgetPickedFiles),
    onError: error => {
      createLogger(launcher.name).error(error)
      useToasts.getState().show({ description: translate(launcher.errorText) }, { type: 'error', id: launcher.toastId })
    },
  }).run
}
