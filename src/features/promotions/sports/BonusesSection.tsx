import { useTranslation } from '@/i18n/useTranslation'
import type { SportsBonusAccount } from '@/store/operations/sports-bonus'
import { PromotionGroups } from '../overview/PromotionGroups'
import { SportBonusCard } from './SportBonusCard'
import { bonusGroups, toGroups } from './sportPromotionGroups'
import { useSportBonuses } from './useSportBonuses'

/** Bonuses that came with a deposit. */
export function BonusesSection() {
  const { t } = useTranslation()
  const { bonuses } = useSportBonuses()
  const groups = toGroups(bonuses, bonusGroups, key =>
    key === 'readyToBeClaimedTitle'
      ? t('profile.promotions.sport.freeBets.readyToBeClaimedTitle')
      : t(`profile.promotions.sport.bonuses.${key}`),
  )

  return (
    <PromotionGroups
      groups={groups}
      renderCard={(bonus: SportsBonusAccount) => <SportBonusCard key={bonus.id} bonus={bonus} />}
      empty={{
        title: t('profile.promotions.sport.bonuses.emptyStateTitle'),
        description: t('profile.promotions.sport.bonuses.emptyStateDescription'),
      }}
    />
  )
}
