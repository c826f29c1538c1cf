import type { EContentType } from '@/base/enums'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useTranslation } from '@/i18n/useTranslation'
import { LastUpdated } from '../overview/LastUpdated'
import { PromotionGroups } from '../overview/PromotionGroups'
import { CashbackCard } from './CashbackCard'
import { useCashbackSectionState } from './useCashbackSectionState'

/** The player's cashbacks. Where an operator offers both, those for sports stand with the other sport promotions. */
export function CashbackSection({ contentType }: { contentType?: EContentType }) {
  const { t } = useTranslation()
  const { gamesEnabled, sportsEnabled } = useConfigurationSettings()?.features ?? {}
  const [cashbackFeatureName = '', cashbacksFeatureName = ''] = usePromotionNames(['CashbackName', 'CashbacksName'])
  const values = { cashbackFeatureName, cashbacksFeatureName }
  const usual = gamesEnabled && sportsEnabled ? 'Games' : undefined
  const { active, unclaimed, scheduled, awaitingWin } = useCashbackSectionState(contentType ?? usual)

  return (
    <PromotionGroups
      header={<LastUpdated group="profile.promotions.cashback" date={active.lastUpdated} />}
      groups={[
        { title: t('profile.promotions.cashback.activeCashbacksTitle', values), reads: [awaitingWin, active] },
        { title: t('profile.promotions.cashback.unclaimedCashbacksTitle', values), reads: [unclaimed] },
        { title: t('profile.promotions.cashback.scheduledCashbacksTitle', values), reads: [scheduled] },
      ]}
      renderCard={cashback => <CashbackCard key={cashback.id} cashback={cashback} status={cashback.status} />}
      empty={{
        title: t('profile.promotions.cashback.emptyStateTitle', values),
        description: t('profile.promotions.cashback.emptyStateDescription', values),
      }}
      failure={{
        header: t('profile.promotions.cashback.errorStateHeader', values),
        informationText: t('profile.promotions.cashback.errorStateInformationText', values),
      }}
    />
  )
}
