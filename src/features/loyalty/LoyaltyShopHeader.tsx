import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { withColon } from '@/base/format/withColon'
import { useNow } from '@/base/time/useNow'
import { ZentilsItem } from '@/common/loyalty/ZentilsItem'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useClubConfiguration } from '@/core/contentful/useClubConfiguration'
import { mapRead } from '@/core/reading/mapRead'
import { toItems } from '@/core/reading/toItems'
import { Text } from '@/design-system/atoms/Text'
import { SearchBar } from '@/design-system/components/SearchBar'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetLoyaltyShopMaxPurchasable } from '@/store/api/loyalty'
import type { LoyaltyShopItem, LoyaltyStatus } from '@/store/operations/loyalty'
import { FontStylesV2 } from '@/theme'
import { LoyaltyRankCard, RANK_CARD_HEIGHT } from './LoyaltyRankCard'
import { LoyaltyShopFrozenNote } from './LoyaltyShopFrozenNote'
import { getShopItemEnd, getZentmartSuggestions } from './zentmartRules'
import { ZentmartSection } from './ZentmartSection'

type LoyaltyShopHeaderProps = {
  /** Without an answer there is no rank and no balance to tell. */
  status: { data?: LoyaltyStatus; isLoading: boolean }
  items: readonly (LoyaltyShopItem | undefined)[]
  searchTerm: string
  onSearch: (term: string) => void
}

/** What stands above the shop's list: the player's rank and balance, the items that are picked out, and the search. */
export function LoyaltyShopHeader({
  status: { data: status, isLoading },
  items,
  searchTerm,
  onSearch,
}: LoyaltyShopHeaderProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const navigation = useNavigation()
  const [loyaltyshopName = '', loyaltyProgramName = ''] = usePromotionNames(['LoyaltyShop', 'LoyaltyProgram'])
  const limited = mapRead(useGetLoyaltyShopMaxPurchasable(), ({ items = [] }) => items)
  const pattern = useClubConfiguration().data?.zentmartSuggestionsFilter ?? ''
  const zentils = status?.spendableLoyaltyCoins ?? 0
  const now = useNow(undefined, now => Math.min(...items.map(getShopItemEnd).filter(end => end > now)))
  const placeholder = t('promo.loyalty.overview.loyaltyshopSearchPlaceholder', { loyaltyshopName })

  return (
    <View>
      {status && (
        <LoyaltyRankCard status={status} style={styles.rank} onPress={() => navigation.navigate('LoyaltyRanks')} />
      )}
      {isLoading && <View style={styles.rankToCome} />}
      <View style={styles.shop}>
        <Text.H5 role="heading">{capitalize(loyaltyshopName)}</Text.H5>
        {(status || isLoading) && (
          <View style={styles.balance}>
            <Text.Subtitle1>{withColon(t('promo.loyalty.overview.balance'), appLanguage)}</Text.Subtitle1>
            {status && <ZentilsItem testID="ZentilBalance" zentils={zentils} />}
          </View>
        )}
        <LoyaltyShopFrozenNote />
      </View>
      <ZentmartSection
        title={t('promo.loyalty.overview.maxPurchasebleItemsHeader', {
          loyaltyProgramName: capitalize(loyaltyProgramName),
        })}
        items={toItems(limited, 2)}
      />
      <ZentmartSection
        title={t('promo.loyalty.overview.zentmartSuggestionsHeader')}
        items={getZentmartSuggestions(items, pattern, zentils, now)}
      />
      <Text.H6 role="heading" style={styles.heading}>
        {t('promo.loyalty.overview.loyaltyshopAllItemsHeader')}
      </Text.H6>
      <View style={styles.search}>
        <SearchBar
          testID="ZentmartSearchBar"
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          value={searchTerm}
          onChangeText={onSearch}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  rank: { margin: gridSize(), marginBottom: gridSize(3) },
  /** Keeps the place, so that nothing moves once the card is there. */
  rankToCome: {
    height: RANK_CARD_HEIGHT,
    margin: gridSize(),
    marginBottom: gridSize(3),
    borderRadius: radius.brand,
    backgroundColor: placeholder,
  },
  shop: { gap: gridSize(), margin: gridSize(), marginBottom: gridSize(2) },
  balance: { flexDirection: 'row', alignItems: 'center', gap: gridSize(), minHeight: FontStylesV2.Display5.lineHeight },
  heading: { margin: gridSize() },
  search: { margin: gridSize() },
}))
