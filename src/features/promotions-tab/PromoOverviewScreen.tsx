import { useScrollToTop } from '@react-navigation/native'
import type { FlashListRef } from '@shopify/flash-list'
import { useQueryClient } from '@tanstack/react-query'
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useNow } from '@/base/time/useNow'
import { PromotionFrozenNote } from '@/common/promotions/freeze/PromotionFrozenNote'
import { EntryBoundary } from '@/common/reads/EntryBoundary'
import { MissingPage } from '@/common/reads/MissingPage'
import { ReadList } from '@/common/reads/ReadList'
import { Footer } from '@/common/web-pages/Footer'
import type { PromotionItemFragment } from '@/core/contentful/documents/pages'
import { isForPlatform } from '@/core/contentful/isForPlatform'
import { usePromoPage } from '@/core/contentful/usePromoPage'
import { mapRead } from '@/core/reading/mapRead'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import { useParams } from '@/core/screens/useParams'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { TagGroup } from '@/design-system/components/TagGroup'
import { useTranslation } from '@/i18n/useTranslation'
import { getPromoPeriod } from './calendar/promoCalendar'
import { PromoOverviewCard } from './PromoOverviewCard'
import { PromoOverviewCardContentLoader } from './PromoOverviewCardContentLoader'
import { hasTag, isClubItem } from './promotionItems'
import { useIsPromotionItemEligible } from './useIsPromotionItemEligible'

/** What the page offers this player, by the chosen tags. */
export function PromoOverviewScreen() {
  const { t } = useTranslation()
  const client = useQueryClient()
  const { urlIdentifier } = useParams('PromoOverview')
  const page = usePromoPage({ urlIdentifier })
  const { isPromotionItemEligible, isLoyaltyStatusLoading } = useIsPromotionItemEligible()
  const [selectedCodes, setSelectedCodes] = useState<string[]>([])
  const hasLoyalty = useConfigurationSettings()?.features.loyaltyEnabled
  const now = useNow(60_000)
  useRefreshOnFocus(page.refetch)

  const list = useRef<FlashListRef<PromotionItemFragment | undefined>>(null)
  useScrollToTop(useRef({ scrollToTop: () => list.current?.scrollToTop({ animated: true }) }))

  const tags = page.data?.tagsCollection?.items.flatMap(tag =>
    tag?.code ? [{ id: tag.code, label: tag.label ?? '' }] : [],
  )
  const items = mapRead(page, content =>
    (content?.promotionItemsCollection?.items ?? [])
      .filter(item => item !== null)
      .filter(item => isForPlatform(item.platform) && hasTag(item, selectedCodes) && isPromotionItemEligible(item))
      .filter(item => (hasLoyalty || !isClubItem(item)) && getPromoPeriod(item).end > now),
  )

  return (
    <ReadList
      ref={list}
      read={isLoyaltyStatusLoading ? { ...items, data: undefined, isError: false } : items}
      getId={({ sys }) => sys.id}
      renderItem={item => (
        <EntryBoundary entry={item}>
          <PromoOverviewCard item={item} />
        </EntryBoundary>
      )}
      placeholder={<PromoOverviewCardContentLoader />}
      empty={page.data === null ? <MissingPage /> : t('promo.emptyStateTitle')}
      failure={{ header: t('promo.errorStateHeader'), informationText: t('promo.errorStateInformationText') }}
      maxCardWidth={480}
      onRefresh={() => Promise.all([refreshMoney(client), refreshPromotions(client)])}
      header={
        <View style={styles.header}>
          <PromotionFrozenNote />
          <TagGroup items={tags ?? []} selectedIds={selectedCodes} onSelectionChange={setSelectedCodes} />
        </View>
      }
      footer={<Footer style={styles.footer} />}
    />
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  header: { gap: gridSize(2), margin: gridSize() },
  // The footer reaches the edges of the screen.
  footer: { marginHorizontal: -gridSize(), marginTop: gridSize(2) },
}))
