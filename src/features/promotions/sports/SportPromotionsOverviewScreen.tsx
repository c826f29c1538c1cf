import { useConfiguration } from '@/core/contentful/useConfiguration'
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
  return (
    <PromotionScreen
      group="profile.promotions.sport"
      title={t('profile.promotions.sport.header')}
      info={{ description: t('profile.promotions.sport.caption'), page: useConfiguration().data?.bonusesInfoPage }}
      tabs={useSportPromotionTabs()}
      reads={[
        getGetSportsBonusOverviewQueryKey(),
        getGetSportsBoostedAccountOverviewQueryKey(),
        getGetBoostsOverviewV2QueryKey(),
        getGetCashbacksOverviewQueryKey(),
      ]}
    />
  )
}
