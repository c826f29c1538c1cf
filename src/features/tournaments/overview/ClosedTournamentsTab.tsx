import { ReadContent } from '@/common/reads/ReadContent'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useTranslation } from '@/i18n/useTranslation'
import { useTournaments } from '../useTournaments'
import { TournamentOverviewSection } from './TournamentOverviewSection'

/** What is over, the latest first. */
export function ClosedTournamentsTab() {
  const { t } = useTranslation()
  const read = useTournaments({ tournamentsStatuses: ['Finished'], order: 'desc' })
  return (
    <ReadContent read={read} loader={<ActivityIndicator />} empty={t('promo.tournaments.emptyStateTitle')}>
      {tournaments => (
        <TournamentOverviewSection title={t('promo.tournaments.closedTournamentsTab')} tournaments={tournaments} />
      )}
    </ReadContent>
  )
}
