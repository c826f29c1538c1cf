import { useNow } from '@/base/time/useNow'
import { PromoSection } from '@/core/contentful/contentKinds'
import type { PromotionItemFragment } from '@/core/contentful/documents/pages'
import { isForPlatform } from '@/core/contentful/isForPlatform'
import { useIsPromotionItemEligible } from '@/features/promotions-tab/useIsPromotionItemEligible'
import { useLocale } from '@/i18n/useLocale'
import { buildDays, resolvePromo } from './promoCalendar'

const TICK_MS = 60_000
const FINISHED_PROMO_LIMIT = 10

/** The promotions of a day, by how they stand at this minute. A day that is no longer shown gives way to today. */
export function usePromoCalendarBuckets(
  items: readonly (PromotionItemFragment | null)[] | undefined,
  selectedDayId: string,
) {
  const now = useNow(TICK_MS)
  const days = buildDays(now, useLocale().code)
  const selectedDay = days.find(({ id }) => id === selectedDayId) ?? days[0]!
  const { isPromotionItemEligible, isLoyaltyStatusLoading } = useIsPromotionItemEligible()

  const promos = (items ?? [])
    .filter(item => item !== null)
    .filter(item => isForPlatform(item.platform) && isPromotionItemEligible(item))
    .flatMap(item => resolvePromo(item, selectedDay, now) ?? [])
  const getPromos = (wanted: PromoSection) => promos.filter(({ section }) => section === wanted)

  return {
    days,
    selectedDay,
    active: getPromos(PromoSection.Active),
    upcoming: getPromos(PromoSection.Upcoming),
    other: getPromos(PromoSection.Other),
    finished: getPromos(PromoSection.Finished).slice(0, FINISHED_PROMO_LIMIT),
    isLoyaltyStatusLoading,
  }
}
