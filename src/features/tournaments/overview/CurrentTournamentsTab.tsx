import { PromotionFrozenNote } from '@/common/promotions/freeze/PromotionFrozenNote'
import { ReadContent } from '@/common/reads/ReadContent'
import { mapRead } from '@/core/reading/mapRead'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useTranslation } from '@/i18n/useTranslation'
import { getTournamentPhase, useTournamentsNow } from '../useTournamentPhase'
import { CURRENT_TOURNAMENTS, useTournaments } from '../useTournaments'
import { TournamentOverviewSection } from './TournamentOverviewSection'

/** What runs, then what is to come. A tournament changes its place when it starts, and leaves when it ends. */
export function CurrentTournamentsTab() {
  const { t } = useTranslation()
  const read = useTournaments(CURRENT_TOURNAMENTS)
  const now = useTournamentsNow(read.data ?? [])
  const current = mapRead(read, tournaments =>
    tournaments.filter(tournament => getTournamentPhase(tournament, now) !== 'Finished'),
  )

  return (
    <ReadContent read={current} loader={<ActivityIndicator />} empty={t('promo.tournaments.emptyStateTitle')}>
      {tournaments => (
        <>
          <PromotionFrozenNote />
          <TournamentOverviewSection
            title={t('promo.tournaments.activeSectionTitle')}
            tournaments={tournaments.filter(tournament => getTournamentPhase(tournament, now) === 'Active')}
          />
          <TournamentOverviewSection
            title={t('promo.tournaments.upcomingSectionTitle')}
            tournaments={tournaments.filter(tournament => getTournamentPhase(tournament, now) === 'Scheduled')}
          />
        </>
      )}
    </ReadContent>
  )
}
