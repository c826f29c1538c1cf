import { Keyboard } from 'react-native'
import { useForm } from '@/base/forms/useForm'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetPlayingBreakConfigurations } from '@/store/api/configuration'
import { useRequestPlayingBreakCancellationHook } from '@/store/api/playing-break'
import { usePlayingBreakWrite } from './usePlayingBreakWrite'

/** Asks the operator to end the break early. */
export function usePlayingBreakCancellationForm() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const cancelReasonRequired = useGetPlayingBreakConfigurations().data?.cancelReasonRequired ?? true
  const { run, isRunning, errorMessage } = usePlayingBreakWrite({
    send: useRequestPlayingBreakCancellationHook(),
    // A break may also have ended, or have been changed.
    isDone: current => !!current && current.cancellationStatus === 'requested',
    success: t('profile.responsibleGaming.playingBreak.playingBreakCancellationSuccessMessage'),
    onSuccess: close,
  })

  const formState = useForm({
    initialValues: { reason: '' },
    validate: ({ reason }) => ({
      reason:
        cancelReasonRequired && !reason.trim()
          ? t('profile.responsibleGaming.playingBreak.cancellationReasonRequiredErrorMessage')
          : undefined,
    }),
    async onSubmit(values) {
      Keyboard.dismiss()
      await run(values)
    },
  })
  return { formState, isRunning, errorMessage, cancelReasonRequired }
}
