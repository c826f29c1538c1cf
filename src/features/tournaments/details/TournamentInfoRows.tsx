import { PromotionDetailsSheet } from '@/common/promotions/PromotionDetailsSheet'
import { useTranslation } from '@/i18n/useTranslation'
import { isFenrookTournament, type Tournament } from '../tournamentKind'
import { FenrookTournamentInfoRows } from './FenrookTournamentInfoRows'
import { MultiplierTournamentInfoRows } from './MultiplierTournamentInfoRows'
import { TournamentInfoRowLoader } from './TournamentInfoRowLoader'

/** The facts of a tournament, one to a row. */
export function TournamentInfoRows({ tournament }: { tournament?: Tournament }) {
  const { t } = useTranslation()
  if (!tournament)
    return (
      <PromotionDetailsSheet.Section title={t('promo.tournaments.details.generalInformationTitle')}>
        {Array.from({ length: 6 }, (_, index) => (
          <TournamentInfoRowLoader key={index} />
        ))}
      </PromotionDetailsSheet.Section>
    )
  return isFenrookTournament(tournament) ? (
    <FenrookTournamentInfoRows tournament={tournament} />
  ) : (
    <MultiplierTournamentInfoRows tournament={tournament} />
  )
}
