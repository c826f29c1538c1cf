import type { StyleProp, ViewStyle } from 'react-native'
import { Stamp } from '@/design-system/atoms/Stamp'
import { IconSource } from '@/design-system/icons'
import type { Tournament } from '../tournamentKind'
import { useTournamentPhase } from '../useTournamentPhase'

type TournamentPlayerCountStampProps = { tournament: Tournament; style?: StyleProp<ViewStyle> }

/** How many take part, once the tournament has started. */
export function TournamentPlayerCountStamp({ tournament, style }: TournamentPlayerCountStampProps) {
  const hasStarted = useTournamentPhase(tournament) !== 'Scheduled'
  const { totalNumberOfPlayers } = tournament
  if (!hasStarted || typeof totalNumberOfPlayers !== 'number') return null
  return (
    <Stamp type="primary" icon={IconSource.UserFilled} label={String(totalNumberOfPlayers)} containerStyle={style} />
  )
}
