import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { refreshVerifications } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { getUploadReason, uploadRefusal, useUploadRefusalText } from './useUploadRefusalText'

export type UploadOptions = {
  toastId?: string
  /** What the player reads once everything has been accepted; nothing where the screen shows it by itself. */
  success?: string
}

/**
 * Sends what proves a verification: `upload(async () => { … })` runs one request or several in a row, and the first
 * one refused ends it. The refusal stands on the form; once the player has left it, a toast tells it.
 */
export function useUpload({ toastId = 'UploadVerificationFileToast', success }: UploadOptions = {}) {
  const navigation = useNavigation()
  const getText = useUploadRefusalText()
  const [errorMessage, setErrorMessage] = useState<string>()
  const refreshing = useRef<Promise<void>>(undefined)

  const { run, isRunning } = useWrite<boolean, () => Promise<unknown>>({
    async run(send) {
      Keyboard.dismiss()
      setErrorMessage(undefined)
      try {
        await send()
        return true
      } catch (error) {
        if (!navigation.isFocused()) throw error
        setErrorMessage(getText(error))
        return false
      }
    },
    toastId,
    success: isAccepted => (isAccepted ? success : undefined),
    refusal: uploadRefusal,
    getReason: getUploadReason,
    refresh(client) {
      refreshing.current = refreshVerifications(client)
    },
    // Until the new state shows, the form would still offer to send the document.
    onSuccess: isAccepted => (isAccepted ? refreshing.current : undefined),
  })
  /** For another file, of which the last refusal says nothing. */
  const forgetRefusal = () => setErrorMessage(undefined)
  return { upload: run, isUploading: isRunning, errorMessage, forgetRefusal }
}
