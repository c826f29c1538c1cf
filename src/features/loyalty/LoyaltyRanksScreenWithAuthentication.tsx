import { StyleSheet } from 'react-native-unistyles'
import { formatNumber } from '@/base/format/number'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { getRankIndex } from '@/common/loyalty/loyaltyRanks'
import { useLoyaltyStatus } from '@/common/loyalty/useLoyaltyStatus'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { ReadContent } from '@/common/reads/ReadContent'
import { joinReads } from '@/core/reading/joinReads'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { RefreshControl } from '@/design-system/atoms/RefreshControl'
import { Text } from '@/design-system/atoms/Text'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { TaggedText } from '@/i18n/TaggedText'
import { useGetLoyaltyOverview } from '@/store/api/loyalty'
import { LoyaltyRankCarousel } from './LoyaltyRankCarousel'

export const LoyaltyRanksScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <LoyaltyRanksScreen />
  </UserAuthenticationWrapper>
)

/** The ranks of the club side by side, beginning with the player's own. */
function LoyaltyRanksScreen() {
  const { appLanguage } = useAppLanguage()
  const read = joinReads({
    status: useLoyaltyStatus({ isFresh: true }),
    ranks: useGetLoyaltyOverview({ query: { staleTime: 10_000_000, gcTime: 100_000_000 } }),
  })
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(read.refetch)
  const [statusPointName = '', statusPointsName = '', loyaltySpendablePointsName = ''] = usePromotionNames([
    'LoyaltyStatusPoint',
    'LoyaltyStatusPoints',
    'LoyaltySpendablePoints',
  ])

  function renderRanks({ status, ranks }: NonNullable<typeof read.data>) {
    const count = Math.floor(status.rankLoyaltyCoins ?? 0)
    const points = formatNumber(count, appLanguage)
    return (
      <SafeAreaScrollView
        disableGutters
        edges={[]}
        refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
      >
        <LoyaltyRankCarousel
          selectedRankIndex={getRankIndex(status.rankName ?? 'Standard') - 1}
          ranks={ranks}
          status={status}
        />
        <ContentColumn style={styles.information}>
          <Text.Body1>
            <TaggedText
              textKey="promo.loyalty.ranks.informationText"
              values={{ count, points, statusPointName, statusPointsName, loyaltySpendablePointsName }}
              tags={{ 0: text => <Text.Body1Bold>{text}</Text.Body1Bold> }}
            />
          </Text.Body1>
        </ContentColumn>
      </SafeAreaScrollView>
    )
  }

  return (
    <ReadContent read={read} loader={<ActivityIndicator />}>
      {renderRanks}
    </ReadContent>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  information: { padding: gridSize(2), paddingBottom: gridSize(4) },
}))
