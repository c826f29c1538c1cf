import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { EmptyState } from '@/common/reads/EmptyState'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { Divider } from '@/design-system/atoms/Divider'
import { Link } from '@/design-system/components/Link'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetBoostsOverviewV2QueryKey, useGetBoostsOverviewV2InfiniteQueryOptions } from '@/store/api/boosts'
import { LastUpdated } from '../overview/LastUpdated'
import { PromotionScreen } from '../overview/PromotionScreen'
import { BoostIconsLegend } from './BoostIconsLegend'
import { BoostsSection } from './BoostsSection'
import { BoostWinListItem } from './BoostWinListItem'

/** The player's boosts for games, and what earlier ones have won. */
export function BoostsOverviewScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [boostName = '', boostsFeatureName = ''] = usePromotionNames(['BoostName', 'BoostsName'])
  const page = useConfiguration().data?.boostsInfoPage
  const wins = useGetBoostsOverviewV2InfiniteQueryOptions(
    { status: 'Finished', sortOrder: 'descending', pageSize: 20 },
    { query: PAGE_BY_PAGE },
  )

  return (
    <PromotionScreen
      group="profile.promotions.boosts"
      name={capitalize(boostsFeatureName)}
      title={t('profile.promotions.boosts.header')}
      info={{ description: t('profile.promotions.boosts.caption', { boostsFeatureName }), page }}
      tabs={[
        {
          id: 'boosts',
          label: boostsFeatureName,
          content: <BoostsSection contentType="Games" footer={<BoostIconsLegend />} />,
        },
        { id: 'wins', label: t('profile.promotions.boosts.winsTab') },
      ]}
      history={{
        tab: 'wins',
        query: wins,
        getItems: ({ boostsOverview }) => boostsOverview,
        getId: ({ id, boostUserState }) => boostUserState?.id ?? id,
        renderItem: boost => <BoostWinListItem boost={boost} />,
        renderHeader: ({ lastUpdatedTimestamp }) => (
          <LastUpdated group="profile.promotions.boosts" date={lastUpdatedTimestamp} />
        ),
        ItemSeparatorComponent: Divider,
        empty: <EmptyState icon={IconSource.FlyingSaucer} title={t('profile.promotions.boosts.winsEmptyStateTitle')} />,
        failure: {
          header: t('profile.promotions.boosts.winsErrorStateHeader', { boostsFeatureName }),
          informationText: t('profile.promotions.boosts.winsErrorStateInformationText'),
          goBack: () => goBackOrHome(navigation),
        },
      }}
      reads={[getGetBoostsOverviewV2QueryKey()]}
    >
      <Link
        typeStyle="subtitle1"
        onPress={() => navigation.navigate('BoostIconsExplanationFormSheet')}
        style={styles.link}
      >
        {t('profile.promotions.boosts.boostsIconsExplainedLink', { boostFeatureName: capitalize(boostName) })}
      </Link>
    </PromotionScreen>
  )
}

const styles = StyleSheet.create({ link: { fontWeight: 'bold' } })
