import { useState } from 'react'
import { Keyboard } from 'react-native'
import { refreshVerifications } from '@/core/reading/refreshes'
import { type Step, useWrite, type Write } from '@/core/writing/useWrite'
import { uploadRefusal, useUploadRefusalText } from './useUploadRefusalText'

export type UploadOptions = Pick<
  Write<unknown, unknown>,
  'changes' | 'toastId' | 'success' | 'onSuccess' | 'onFailure'
> & {
  /** What was refused, for forms that send several things. */
  getSubject?: () => string | undefined
}

/**
 * Sends what proves a verification: `upload(async step => { … })` runs one request or several in a row, and the first
 * one refused ends it. The refusal stands on the form; once the player has left it, a toast tells it.
 */
export function useUpload({ toastId = 'UploadVerificationFileToast', getSubject, ...options }: UploadOptions) {
  const getText = useUploadRefusalText()
  const [errorMessage, setErrorMessage] = useState<string>()

  const { run, isRunning } = useWrite({
    ...options,
    async run(send: (step: Step) => Promise<unknown>, step) {
      Keyboard.dismiss()
      setErrorMessage(undefined)
      return send(step)
    },
    toastId,
    refusal: () => ({ ...uploadRefusal, subject: getSubject?.() }),
    showRefusal: (_, error) => setErrorMessage(getText(error, getSubject?.())),
    refresh: refreshVerifications,
  })
  /** For another file, of which the last refusal says nothing. */
  const forgetRefusal = () => setErrorMessage(undefined)
  return { upload: run, isUploading: isRunning, errorMessage, forgetRefusal }
}
