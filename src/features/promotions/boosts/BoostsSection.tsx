import type { ReactNode } from 'react'
import type { EContentType } from '@/base/enums'
import { capitalize } from '@/base/format/capitalize'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import { LastUpdated } from '../overview/LastUpdated'
import { PromotionGroups } from '../overview/PromotionGroups'
import { BoostCard } from './BoostCard'
import { useBoostsSectionState } from './useBoostsSectionState'

type BoostsSectionProps = {
  contentType: EContentType
  /** Holds the titles. */
  group?: 'profile.promotions.boosts' | 'games.widget.boosts'
  /** What stands there without any boost, where it is not the usual text. */
  empty?: { title: string; description: string }
  footer?: ReactNode
}

/** The player's boosts on games or on sports. */
export function BoostsSection({ contentType, group = 'profile.promotions.boosts', empty, footer }: BoostsSectionProps) {
  const { t } = useTranslation()
  const [boostFeatureName = '', boostsFeatureName = ''] = usePromotionNames(['BoostName', 'BoostsName'])
  const values = { boostFeatureName, boostsFeatureName }
  const atStart = { boostsFeatureName: capitalize(boostsFeatureName) }
  const { activeBoosts, unclaimedBoosts, scheduledBoosts } = useBoostsSectionState(contentType)

  return (
    <PromotionGroups
      footer={footer}
      header={
        !!activeBoosts.data?.length && <LastUpdated group="profile.promotions.boosts" date={activeBoosts.lastUpdated} />
      }
      groups={[
        { title: t(`${group}.activeBoostsTitle`, atStart), reads: [activeBoosts] },
        { title: t(`${group}.unclaimedBoostsTitle`, values), reads: [unclaimedBoosts] },
        { title: t(`${group}.scheduledBoostsTitle`, atStart), reads: [scheduledBoosts] },
      ]}
      renderCard={({ boost, status }) => (
        <BoostCard key={boost.boostUserState?.id ?? boost.id} boost={boost} status={status} />
      )}
      empty={
        empty ?? {
          title: t('profile.promotions.boosts.emptyStateTitle', values),
          description: t('profile.promotions.boosts.emptyStateDescription', values),
        }
      }
      failure={{
        header: t('profile.promotions.boosts.errorStateHeader', values),
        informationText: t('profile.promotions.boosts.errorStateInformationText', values),
      }}
    />
  )
}
