import { useNavigation } from '@react-navigation/native'
import { useWrite } from '@/core/writing/useWrite'
import { Button, type ButtonProps } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelPlaythroughBonusHook } from '@/store/api/bonuses'
import { refreshBonusMoney } from './refreshBonusMoney'
import { useReadBonusState } from './useReadBonusState'

type PlaythroughBonusCancelButtonProps = Pick<ButtonProps, 'type'> & {
  playthroughBonusId: number
  onCancelled?: () => unknown
}

/** Gives a bonus up with all that is left of it, once the player has confirmed. */
export function PlaythroughBonusCancelButton({
  playthroughBonusId,
  type = 'secondary',
  onCancelled,
}: PlaythroughBonusCancelButtonProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const cancel = useCancelPlaythroughBonusHook()
  const readState = useReadBonusState(playthroughBonusId)
  const { run, isRunning } = useWrite({
    changes: ['playthroughBonus', playthroughBonusId],
    run: () => cancel(playthroughBonusId),
    lookUp: { find: async () => (await readState()) === 'gone' },
    toastId: 'CancelPlaythroughBonusToast',
    success: t('profile.promotions.playthroughBonus.cancelPlaythroughBonusSuccessMessage'),
    refusal: { general: 'profile.promotions.playthroughBonus.cancelPlaythroughBonusErrorMessage' },
    refresh: refreshBonusMoney,
    onSuccess: onCancelled,
  })

  const ask = () =>
    navigation.navigate('AlertFormSheet', {
      title: t('profile.promotions.playthroughBonus.cancelBonusAlertTitle'),
      description: t('profile.promotions.playthroughBonus.cancelBonusAlertDescription'),
      confirmButtonText: t('profile.promotions.playthroughBonus.cancelButton'),
      cancelButtonText: t('profile.promotions.playthroughBonus.goBackButton'),
      onPressConfirm: run,
    })
  return (
    <Button
      type={type}
      color="error"
      title={t('profile.promotions.playthroughBonus.cancelBonusButton')}
      loading={isRunning}
      onPress={ask}
    />
  )
}
