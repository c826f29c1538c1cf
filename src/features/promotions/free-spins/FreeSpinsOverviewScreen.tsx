import { useNavigation } from '@react-navigation/native'
import { capitalize } from '@/base/format/capitalize'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { EmptyState } from '@/common/reads/EmptyState'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { Divider } from '@/design-system/atoms/Divider'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetFreeSpinsQueryKey, useGetFreeSpinsHistoryInfiniteQueryOptions } from '@/store/api/free-spins'
import { PromotionScreen } from '../overview/PromotionScreen'
import { FreeSpinsSection } from './FreeSpinsSection'
import { FreeSpinsWinListItem } from './FreeSpinsWinListItem'

/** The player's free spins, and what earlier ones have won. */
export function FreeSpinsOverviewScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [freeSpinsName = ''] = usePromotionNames(['FreeSpins'])
  const values = { freeSpinsName }
  const wins = useGetFreeSpinsHistoryInfiniteQueryOptions({ pageSize: 20 }, { query: PAGE_BY_PAGE })

  return (
    <PromotionScreen
      group="profile.promotions.freeSpins"
      name={capitalize(freeSpinsName)}
      title={t('profile.promotions.freeSpins.header', values)}
      info={{ description: t('profile.promotions.freeSpins.caption', values) }}
      tabs={[
        { id: 'spins', label: t('profile.promotions.freeSpins.spinsTab'), content: <FreeSpinsSection /> },
        { id: 'wins', label: t('profile.promotions.freeSpins.winsTab') },
      ]}
      history={{
        tab: 'wins',
        query: wins,
        getItems: ({ results }) => results,
        getId: ({ id }) => id,
        renderItem: freeSpin => <FreeSpinsWinListItem freeSpin={freeSpin} />,
        ItemSeparatorComponent: Divider,
        empty: (
          <EmptyState icon={IconSource.FlyingSaucer} title={t('profile.promotions.freeSpins.winsEmptyStateTitle')} />
        ),
        failure: {
          header: t('profile.promotions.freeSpins.errorStateHeader', values),
          informationText: t('profile.promotions.freeSpins.errorStateInformationText', values),
          goBack: () => goBackOrHome(navigation),
        },
      }}
      reads={[getGetFreeSpinsQueryKey()]}
    />
  )
}
