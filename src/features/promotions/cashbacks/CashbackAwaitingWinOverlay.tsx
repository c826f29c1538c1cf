import { useTranslation } from '@/i18n/useTranslation'
import { PromotionLockOverlay } from '../details/PromotionLockOverlay'

/** Tells that a win releases the cashback. */
export function CashbackAwaitingWinOverlay() {
  const { t } = useTranslation()
  return (
    <PromotionLockOverlay
      label={t('profile.promotions.cashback.awaitingWinLockedLabel')}
      keyText={t('profile.promotions.cashback.awaitingWinClaimLabel')}
    />
  )
}
