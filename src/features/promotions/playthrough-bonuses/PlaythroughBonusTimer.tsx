import { PromotionTimer } from '@/common/promotions/countdown/PromotionTimer'
import { useTranslation } from '@/i18n/useTranslation'
import type { PlaythroughBonusEntry } from '@/store/operations/bonuses'

/** How long a bonus can still be used or activated. */
export function PlaythroughBonusTimer({ bonus }: { bonus: PlaythroughBonusEntry }) {
  const { t } = useTranslation()
  if (!bonus.expiryDate) return null
  return (
    <PromotionTimer endsAt={bonus.expiryDate} label={t('profile.promotions.playthroughBonus.bonusExpiresInLabel')} />
  )
}
