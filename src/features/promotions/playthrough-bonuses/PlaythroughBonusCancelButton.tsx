import { useNavigation } from '@react-navigation/native'
import { Button, type ButtonProps } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelPlaythroughBonus } from './useCancelPlaythroughBonus'

type PlaythroughBonusCancelButtonProps = Pick<ButtonProps, 'type'> & {
  playthroughBonusId: number
  onCancelled?: () => unknown
}

/** Gives a bonus up, once the player has confirmed. */
export function PlaythroughBonusCancelButton({
  playthroughBonusId,
  type = 'secondary',
  onCancelled,
}: PlaythroughBonusCancelButtonProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { run, isRunning } = useCancelPlaythroughBonus(playthroughBonusId, onCancelled)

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
