import { endOfDay } from 'date-fns/endOfDay'
import { toItems } from '@/core/reading/toItems'
import { TournamentsHorizontalList } from '@/features/tournaments/cards/TournamentsHorizontalList'
import type { Tournament } from '@/features/tournaments/tournamentKind'
import { useTournaments } from '@/features/tournaments/useTournaments'
import { useTranslation } from '@/i18n/useTranslation'
import { CalendarBannerSection } from './CalendarBannerSection'
import type { PromoCalendarDay } from './promoCalendar'

const LIMIT = 10

const runsOn = (day: Date, { start, end }: Tournament) =>
  start * 1000 <= endOfDay(day).getTime() && end * 1000 >= day.getTime()

/** The tournaments of a day; without any there is no section. */
export function PromoCalendarTournamentsSection({
  day,
  background,
}: {
  day: PromoCalendarDay
  background?: string | null
}) {
  const { t } = useTranslation()
  const { data, isError } = useTournaments({ tournamentsStatuses: ['Active', 'Scheduled'], order: 'asc' })
  const tournaments = data?.filter(tournament => runsOn(day.date, tournament)).slice(0, LIMIT)
  const items = toItems({ data: tournaments, isError }, LIMIT)
  if (!items.length) return null

  return (
    <CalendarBannerSection title={t('promoCalendar.tournamentsSectionTitle')} background={background}>
      <TournamentsHorizontalList tournaments={items} />
    </CalendarBannerSection>
  )
}
