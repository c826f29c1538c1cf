import { PromotionTimer } from '@/common/promotions/countdown/PromotionTimer'
import { useRefreshPromotionsAtEnd } from '@/common/promotions/countdown/useRefreshPromotionsAtEnd'
import { useTranslation } from '@/i18n/useTranslation'
import type { PlaythroughBonusEntry } from '@/store/operations/bonuses'

/** How long a bonus can still be used or activated. */
export function PlaythroughBonusTimer({ bonus }: { bonus: PlaythroughBonusEntry }) {
  const { t } = useTranslation()
  const { status, expiryDate } = bonus
  // This is also needed for a bonus in the queue, which shows no timer.
  useRefreshPromotionsAtEnd((expiryDate ?? 0) * 1000)
  if (!expiryDate || (status !== 'Activated' && status !== 'Available')) return null
  return <PromotionTimer endsAt={expiryDate} label={t('profile.promotions.playthroughBonus.bonusExpiresInLabel')} />
}
