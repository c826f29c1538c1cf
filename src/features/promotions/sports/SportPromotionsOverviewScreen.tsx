import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetBoostsOverviewV2QueryKey } from '@/store/api/boosts'
import { getGetCashbacksOverviewQueryKey } from '@/store/api/cashbacks'
import { getGetSportsBonusOverviewQueryKey } from '@/store/api/sports-bonus'
import { getGetSportsBoostedAccountOverviewQueryKey } from '@/store/api/sports-boosted-account'
import { PromotionScreen } from '../overview/PromotionScreen'
import { useSportPromotionTabs } from './useSportPromotionTabs'

/** All that a player has for sports bets. */
export function SportPromotionsOverviewScreen() {
  const { t } = useTranslation()
  const settings = useConfigurationSettingsRead()
  const tabs = useSportPromotionTabs()
  return (
    <PromotionScreen
      group="profile.promotions.sport"
      title={t('profile.promotions.sport.header')}
      info={{ description: t('profile.promotions.sport.caption'), page: useConfiguration().data?.bonusesInfoPage }}
      tabs={tabs}
      reads={[
        getGetSportsBonusOverviewQueryKey(),
        getGetSportsBoostedAccountOverviewQueryKey(),
        getGetBoostsOverviewV2QueryKey(),
        getGetCashbacksOverviewQueryKey(),
      ]}
    >
      {!tabs.length && (
        <ReadContent read={settings} loader={<ActivityIndicator />}>
          {() => <EmptyState icon={IconSource.Cactus} title={t('promo.emptyStateTitle')} />}
        </ReadContent>
      )}
    </PromotionScreen>
  )
}
