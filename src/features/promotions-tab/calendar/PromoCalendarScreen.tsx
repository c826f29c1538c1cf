import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { MissingPage } from '@/common/reads/MissingPage'
import { PageType } from '@/core/contentful/contentKinds'
import { usePromoCalendarPage } from '@/core/contentful/usePromoCalendarPage'
import { useParams } from '@/core/screens/useParams'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { TagGroup } from '@/design-system/components/TagGroup'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { SafeAreaView } from '@/platform/SafeAreaView'
import { ActivePromoCalendarCard } from './ActivePromoCalendarCard'
import { CalendarBannerSection } from './CalendarBannerSection'
import { formatTimeRange, type ResolvedPromo } from './promoCalendar'
import { PromoCalendarCard } from './PromoCalendarCard'
import { PromoCalendarCardContentLoader } from './PromoCalendarCardContentLoader'
import { PromoCalendarCategoryCard } from './PromoCalendarCategoryCard'
import { PromoCalendarRow } from './PromoCalendarRow'
import { PromoCalendarSection } from './PromoCalendarSection'
import { PromoCalendarTournamentsSection } from './PromoCalendarTournamentsSection'
import { usePromoCalendarBuckets } from './usePromoCalendarBuckets'

const placeholders: undefined[] = Array.from({ length: 3 })

/** What runs today and on the next days, hour by hour. */
export function PromoCalendarScreen() {
  const { t } = useTranslation()
  const { code } = useLocale()
  const { urlIdentifier } = useParams('PromoCalendar')
  const page = usePromoCalendarPage({ urlIdentifier, pageType: PageType.PromoCalendar })
  const [selectedDayId, setSelectedDayId] = useState('')
  const { days, selectedDay, isLoyaltyStatusLoading, ...promos } = usePromoCalendarBuckets(
    page.data?.promotionItemsCollection?.items,
    selectedDayId,
  )

  const hasFailed = !page.data && (page.isError || page.data === null)
  const isLoading = !hasFailed && (!page.data || isLoyaltyStatusLoading)
  const active = isLoading ? placeholders : promos.active
  const upcoming = isLoading ? placeholders : promos.upcoming
  const background = page.data?.calendarBannerBackgroundMobile?.url ?? page.data?.calendarBannerBackground?.url
  const getTimeRange = ({ start, end }: ResolvedPromo) =>
    start !== undefined && end !== undefined ? formatTimeRange(start, end, code) : undefined

  return (
    <SafeAreaScrollView disableGutters edges={[]}>
      <View style={styles.sections}>
        <SafeAreaView edges={['left', 'right']}>
          <TagGroup
            items={days.map(({ id, dateLabel }) => ({ id, label: dateLabel }))}
            selectionMode="single"
            disallowEmptySelection
            selectedIds={[selectedDay.id]}
            onSelectionChange={([id = '']) => setSelectedDayId(id)}
            style={styles.days}
          />
        </SafeAreaView>
        {active.length > 0 && (
          <CalendarBannerSection title={t('promoCalendar.activeSectionTitle')} background={background}>
            <PromoCalendarRow
              promos={active}
              renderCard={promo => (
                <ActivePromoCalendarCard item={promo.item} timeRange={getTimeRange(promo)} end={promo.end} />
              )}
              placeholder={<PromoCalendarCardContentLoader withFooter />}
            />
          </CalendarBannerSection>
        )}
        {upcoming.length > 0 && (
          <PromoCalendarSection title={t('promoCalendar.upcomingSectionTitle')}>
            <PromoCalendarRow
              promos={upcoming}
              renderCard={promo => <PromoCalendarCard item={promo.item} timeRange={getTimeRange(promo)} />}
              placeholder={<PromoCalendarCardContentLoader />}
            />
          </PromoCalendarSection>
        )}
        <PromoCalendarTournamentsSection day={selectedDay} background={background} />
        {promos.other.length > 0 && (
          <PromoCalendarSection title={t('promoCalendar.otherSectionTitle')}>
            <PromoCalendarRow
              promos={promos.other}
              renderCard={({ item }) => <PromoCalendarCategoryCard item={item} />}
            />
          </PromoCalendarSection>
        )}
        {promos.finished.length > 0 && (
          <PromoCalendarSection title={t('promoCalendar.finishedSectionTitle')}>
            <PromoCalendarRow
              promos={promos.finished}
              renderCard={({ item }) => <PromoCalendarCategoryCard item={item} faded />}
            />
          </PromoCalendarSection>
        )}
        {hasFailed && (page.data === null ? <MissingPage /> : <ErrorStateActions reload={page.refetch} />)}
      </View>
    </SafeAreaScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  sections: { flexGrow: 1, gap: gridSize(2), paddingVertical: gridSize(2) },
  days: { paddingHorizontal: gridSize(2), paddingBottom: gridSize() },
}))
