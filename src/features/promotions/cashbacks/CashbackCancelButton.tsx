import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import { PromotionCancelButton } from '../details/PromotionCancelButton'
import { useCancelCashback } from './useCancelCashback'

type CashbackCancelButtonProps = { cashbackUserStateId: number; onCancelled: () => unknown }

export function CashbackCancelButton({ cashbackUserStateId, onCancelled }: CashbackCancelButtonProps) {
  const { t } = useTranslation()
  const { run, isRunning } = useCancelCashback(cashbackUserStateId, onCancelled)
  const [cashbackFeatureName = ''] = usePromotionNames(['CashbackName'])
  const values = { cashbackFeatureName }

  return (
    <PromotionCancelButton
      type="tertiary"
      color="error"
      title={t('profile.promotions.cashback.cancelCashbackButton', values)}
      loading={isRunning}
      question={{
        title: t('profile.promotions.cashback.cancelCashbackAlertTitle', values),
        message: t('profile.promotions.cashback.cancelCashbackAlertMessage', values),
        goBackButton: t('profile.promotions.cashback.cancelCashbackGoBackButton', values),
        confirmButton: t('profile.promotions.cashback.cancelCashbackConfirmButton'),
      }}
      onConfirm={() => run()}
    />
  )
}
