import { brand } from '@/brands/brand'
import { useTranslation } from '@/i18n/useTranslation'
import type { SportsBonusAccount } from '@/store/operations/sports-bonus'
import { PromotionGroups } from '../overview/PromotionGroups'
import { SportBonusCard } from './SportBonusCard'
import { freeBetGroups, toGroups } from './sportPromotionGroups'
import { useSportBonuses } from './useSportBonuses'

export function FreeBetsSection() {
  const { t } = useTranslation()
  const { freeBets } = useSportBonuses()
  const groups = toGroups(freeBets, freeBetGroups, key => t(`profile.promotions.sport.freeBets.${key}`))

  return (
    <PromotionGroups
      groups={groups}
      renderCard={(bonus: SportsBonusAccount) => <SportBonusCard key={bonus.id} bonus={bonus} />}
      empty={{
        title: t(`profile.promotions.sport.freeBets.emptyStateTitle${brand.freeBetsWording}`),
        description: t(`profile.promotions.sport.freeBets.emptyStateDescription${brand.freeBetsWording}`),
      }}
    />
  )
}
