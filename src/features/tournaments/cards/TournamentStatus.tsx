import { Note } from '@/design-system/components/Note'
import { TextTimer } from '@/design-system/components/TextTimer'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import type { Tournament } from '../tournamentKind'
import { useTournamentPhase } from '../useTournamentPhase'

type TournamentStatusProps = {
  tournament: Tournament
  /** Tells when a tournament ran that is over. */
  showEndedNote?: boolean
}

/** The time until the start, then until the end. */
export function TournamentStatus({ tournament, showEndedNote = true }: TournamentStatusProps) {
  const { t } = useTranslation()
  const formatMoment = useFormatMoment()
  const phase = useTournamentPhase(tournament)
  const { start, end } = tournament

  if (phase === 'Scheduled')
    return <TextTimer inverted date={start * 1000} label={t('promo.tournaments.startsInTimerCaption')} />
  if (phase === 'Active') return <TextTimer date={end * 1000} label={t('promo.tournaments.endsInTimerCaption')} />
  if (!showEndedNote) return null
  const [startDate = '', endDate = ''] = [start, end].map(formatMoment)
  return <Note variant="error" description={t('promo.tournaments.endedNoteDescription', { startDate, endDate })} />
}
