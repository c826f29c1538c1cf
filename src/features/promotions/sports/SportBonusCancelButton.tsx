import { useTranslation } from '@/i18n/useTranslation'
import { PromotionCancelButton } from '../details/PromotionCancelButton'
import { useCancelSportsBonus } from './useCancelSportsBonus'

export function SportBonusCancelButton({ bonusAccountId }: { bonusAccountId: number }) {
  const { t } = useTranslation()
  const { run, isRunning } = useCancelSportsBonus(bonusAccountId)
  const title = t('profile.promotions.sport.cancelButton')
  return (
    <PromotionCancelButton
      type="secondary"
      color="error"
      title={title}
      loading={isRunning}
      question={{
        title: t('profile.promotions.sport.cancelAlertTitle'),
        message: t('profile.promotions.sport.cancelAlertMessage'),
        goBackButton: t('profile.promotions.sport.cancelGoBackButton'),
        confirmButton: title,
      }}
      onConfirm={() => run()}
    />
  )
}
