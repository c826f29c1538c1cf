import { useNavigation } from '@react-navigation/native'
import { EmptyState } from '@/common/reads/EmptyState'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { Divider } from '@/design-system/atoms/Divider'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import {
  getGetPlaythroughBonusOverviewQueryKey,
  useGetPlaythroughBonusHistoryInfiniteQueryOptions,
} from '@/store/api/bonuses'
import { PromotionScreen } from '../overview/PromotionScreen'
import { PlaythroughBonusesSection } from './PlaythroughBonusesSection'
import { PlaythroughBonusHistoryListItem } from './PlaythroughBonusHistoryListItem'

/** The player's bonuses, and what has become of earlier ones. */
export function PlaythroughBonusesOverviewScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const page = useConfiguration().data?.bonusesInfoPage
  const history = useGetPlaythroughBonusHistoryInfiniteQueryOptions({ pageSize: 20 }, { query: PAGE_BY_PAGE })

  return (
    <PromotionScreen
      group="profile.promotions.playthroughBonus"
      hasNames={false}
      title={t('profile.playthroughBonuseListItemTitle')}
      info={{ description: t('profile.promotions.playthroughBonus.caption'), page }}
      tabs={[
        {
          id: 'bonuses',
          label: t('profile.promotions.playthroughBonus.bonusesTab'),
          content: <PlaythroughBonusesSection />,
        },
        { id: 'history', label: t('profile.promotions.playthroughBonus.historyTab') },
      ]}
      history={{
        tab: 'history',
        query: history,
        getItems: ({ items }) => items,
        getId: ({ id }) => id,
        renderItem: bonus => <PlaythroughBonusHistoryListItem bonus={bonus} />,
        ItemSeparatorComponent: Divider,
        empty: (
          <EmptyState
            icon={IconSource.FlyingSaucer}
            title={t('profile.promotions.playthroughBonus.historyEmptyStateTitle')}
          />
        ),
        failure: {
          header: t('profile.promotions.playthroughBonus.errorStateHeader'),
          informationText: t('profile.promotions.playthroughBonus.errorStateInformationText'),
          goBack: () => goBackOrHome(navigation),
        },
      }}
      reads={[getGetPlaythroughBonusOverviewQueryKey()]}
    />
  )
}
