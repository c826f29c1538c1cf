import { ReadContent } from '@/common/reads/ReadContent'
import { mapRead } from '@/core/reading/mapRead'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useTranslation } from '@/i18n/useTranslation'
import { getTournamentType, type Tournament } from '../tournamentKind'
import { getTournamentPhase, useTournamentsNow } from '../useTournamentPhase'
import { CURRENT_TOURNAMENTS, useTournaments } from '../useTournaments'
import { TournamentOverviewSection } from './TournamentOverviewSection'

const isSame = (a: Tournament) => (b: Tournament) => a.id === b.id && getTournamentType(a) === getTournamentType(b)

/** What is over, the latest first; also what has only just ended, of which the back end's list may not know yet. */
export function ClosedTournamentsTab() {
  const { t } = useTranslation()
  const read = useTournaments({ tournamentsStatuses: ['Finished'], order: 'desc' })
  const current = useTournaments(CURRENT_TOURNAMENTS).data ?? []
  const now = useTournamentsNow(current)
  const closed = mapRead(read, tournaments => {
    const isNew = (tournament: Tournament) =>
      getTournamentPhase(tournament, now) === 'Finished' && !tournaments.some(isSame(tournament))
    return [...tournaments, ...current.filter(isNew)].sort((a, b) => b.start - a.start)
  })

  return (
    <ReadContent read={closed} loader={<ActivityIndicator />} empty={t('promo.tournaments.emptyStateTitle')}>
      {tournaments => (
        <TournamentOverviewSection title={t('promo.tournaments.closedTournamentsTab')} tournaments={tournaments} />
      )}
    </ReadContent>
  )
}
