import { useNavigation } from '@react-navigation/native'
import { Keyboard } from 'react-native'
import { useForm } from '@/base/forms/useForm'
import { useParams } from '@/core/screens/useParams'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetPlayingBreakConfigurations } from '@/store/api/configuration'
import { type BreakReason, toSentReason } from './playingBreakRules'

type Values = { reasonType: BreakReason; reason: string }
const initialValues: Values = { reasonType: 'discontent', reason: '' }

/** Why the player takes the break, where that is asked. */
export function usePlayingBreakReasonForm() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { endDate } = useParams('PlayingBreakConfirmation')
  const playingBreakReasonRequired = useGetPlayingBreakConfigurations().data?.reasonRequired ?? true

  const formState = useForm({
    initialValues,
    validate: ({ reasonType, reason }) => ({
      reason:
        playingBreakReasonRequired && reasonType === 'other' && !reason.trim()
          ? t('profile.responsibleGaming.playingBreak.confirmationReasonRequiredErrorMessage')
          : undefined,
    }),
    onSubmit(values) {
      Keyboard.dismiss()
      const reason = toSentReason(values, playingBreakReasonRequired)
      navigation.navigate('PlayingBreakConfirmFormSheet', { endDate, ...reason })
    },
  })
  return { formState, playingBreakReasonRequired }
}
