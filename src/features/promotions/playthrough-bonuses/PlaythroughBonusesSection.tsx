import { mapRead } from '@/core/reading/mapRead'
import { useTranslation } from '@/i18n/useTranslation'
import { PromotionGroups } from '../overview/PromotionGroups'
import { PlaythroughBonusCard } from './PlaythroughBonusCard'
import { usePlaythroughBonuses } from './usePlaythroughBonuses'

/** The bonuses that a player has or can have. */
export function PlaythroughBonusesSection() {
  const { t } = useTranslation()
  const bonuses = usePlaythroughBonuses()
  const inUse = mapRead(bonuses, ({ activePlaythroughBonus: active, queuedPlaythroughBonuses: queued }) => [
    ...(active ? [active] : []),
    ...(queued ?? []),
  ])
  const available = mapRead(bonuses, ({ availablePlaythroughBonuses }) => availablePlaythroughBonuses ?? [])

  return (
    <PromotionGroups
      groups={[
        { title: t('profile.promotions.playthroughBonus.activeBonusesTitle'), reads: [inUse] },
        { title: t('profile.promotions.playthroughBonus.availableBonusesTitle'), reads: [available] },
      ]}
      renderCard={bonus => <PlaythroughBonusCard key={bonus.id} bonus={bonus} />}
      empty={{
        title: t('profile.promotions.playthroughBonus.bonusesEmptyStateTitle'),
        description: t('profile.promotions.playthroughBonus.bonusesEmptyStateDescription'),
      }}
      failure={{
        header: t('profile.promotions.playthroughBonus.errorStateHeader'),
        informationText: t('profile.promotions.playthroughBonus.errorStateInformationText'),
      }}
    />
  )
}
