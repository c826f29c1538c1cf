import { Image } from '@/design-system/atoms/Image'
import { useTranslation } from '@/i18n/useTranslation'
import { PromotionLockOverlay } from '../details/PromotionLockOverlay'

type MinimumLoyaltyRankOverlayProps = { loyaltyRankName: string; rankIcon: { uri?: string } }

/** Names the rank from which players can have the boost. */
export function MinimumLoyaltyRankOverlay({ loyaltyRankName, rankIcon }: MinimumLoyaltyRankOverlayProps) {
  const { t } = useTranslation()
  return (
    <PromotionLockOverlay label={t('profile.promotions.boosts.minimumRankRequiredLabel')} keyText={loyaltyRankName}>
      <Image source={rankIcon} width={24} height={24} resizeMode="contain" />
    </PromotionLockOverlay>
  )
}
