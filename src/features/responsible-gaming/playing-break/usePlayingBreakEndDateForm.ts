import { useNavigation } from '@react-navigation/native'
import { useForm } from '@/base/forms/useForm'
import { getNow } from '@/base/time/clock'
import { useTranslation } from '@/i18n/useTranslation'
import { CUSTOM_END_DATE_DURATION } from './playingBreakRules'

type Values = { duration?: number; endDate?: Date }
const nothing: Values = { duration: undefined, endDate: undefined }

/** How long a break lasts. Its end is settled when the player goes on, not while the consequences are read. */
export function usePlayingBreakEndDateForm() {
  const { t } = useTranslation()
  const navigation = useNavigation()

  return useForm({
    initialValues: nothing,
    validate: ({ duration, endDate }) => ({
      duration:
        duration === undefined ? t('profile.responsibleGaming.playingBreak.durationRequiredErrorMessage') : undefined,
      endDate:
        duration === CUSTOM_END_DATE_DURATION && !endDate
          ? t('profile.responsibleGaming.playingBreak.customEndDateRequiredErrorMessage')
          : undefined,
    }),
    onSubmit({ duration = 0, endDate }) {
      const isCustom = duration === CUSTOM_END_DATE_DURATION
      navigation.navigate('PlayingBreakConfirmation', {
        endDate: isCustom ? Number(endDate) : getNow() + duration * 1000,
      })
    },
  })
}
