import type { ButtonProps } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { PromotionCancelButton } from '../details/PromotionCancelButton'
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
  const { run, isRunning } = useCancelPlaythroughBonus(playthroughBonusId, onCancelled)

  return (
    <PromotionCancelButton
      type={type}
      color="error"
      title={t('profile.promotions.playthroughBonus.cancelBonusButton')}
      loading={isRunning}
      question={{
        title: t('profile.promotions.playthroughBonus.cancelBonusAlertTitle'),
        message: t('profile.promotions.playthroughBonus.cancelBonusAlertDescription'),
        goBackButton: t('profile.promotions.playthroughBonus.goBackButton'),
        confirmButton: t('profile.promotions.playthroughBonus.cancelButton'),
      }}
      onConfirm={() => run()}
    />
  )
}
