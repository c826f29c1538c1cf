import { useNavigation } from '@react-navigation/native'
import { capitalize } from '@/base/format/capitalize'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { EmptyState } from '@/common/reads/EmptyState'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { Gap } from '@/design-system/atoms/Gap'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetCashbacksOverviewQueryKey, useGetCashbacksOverviewInfiniteQueryOptions } from '@/store/api/cashbacks'
import { LastUpdated } from '../overview/LastUpdated'
import { PromotionScreen } from '../overview/PromotionScreen'
import { CashbackSection } from './CashbackSection'
import { CashbackWinCard } from './CashbackWinCard'

/** The player's cashbacks, and what earlier ones have paid. */
export function CashbackOverviewScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [cashbacksFeatureName = ''] = usePromotionNames(['CashbacksName'])
  const values = { cashbacksFeatureName }
  const wins = useGetCashbacksOverviewInfiniteQueryOptions(
    { status: 'Finished', sortOrder: 'descending', pageSize: 20 },
    { query: PAGE_BY_PAGE },
  )

  return (
    <PromotionScreen
      group="profile.promotions.cashback"
      name={capitalize(cashbacksFeatureName)}
      title={t('profile.promotions.cashback.header', values)}
      tabs={[
        { id: 'cashbacks', label: cashbacksFeatureName, content: <CashbackSection /> },
        { id: 'wins', label: t('profile.promotions.cashback.winsTab') },
      ]}
      history={{
        tab: 'wins',
        query: wins,
        getItems: ({ cashbacksOverview }) => cashbacksOverview,
        getId: ({ id }) => id,
        renderItem: cashback => <CashbackWinCard cashback={cashback} />,
        renderHeader: ({ lastUpdatedTimestamp }) => (
          <LastUpdated group="profile.promotions.cashback" date={lastUpdatedTimestamp} />
        ),
        ItemSeparatorComponent: Gap,
        empty: (
          <EmptyState
            icon={IconSource.Cactus}
            title={t('profile.promotions.cashback.winsEmptyStateTitle', values)}
            description={t('profile.promotions.cashback.winsEmptyStateDescription', values)}
          />
        ),
        failure: {
          header: t('profile.promotions.cashback.winsErrorStateHeader', values),
          informationText: t('profile.promotions.cashback.winsErrorStateInformationText', values),
          goBack: () => goBackOrHome(navigation),
        },
      }}
      reads={[getGetCashbacksOverviewQueryKey()]}
    />
  )
}
