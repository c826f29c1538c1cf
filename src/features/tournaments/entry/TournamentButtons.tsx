import { isFenrookTournament, type Tournament } from '../tournamentKind'
import { FenrookTournamentPlayButton } from './FenrookTournamentPlayButton'
import { MultiplierTournamentButtons } from './MultiplierTournamentButtons'

export type TournamentButtonsProps<Kind = Tournament> = {
  tournament: Kind
  /** For places without room for the button. After registering there, the player sees the details, which have it. */
  hideEndParticipationButton?: boolean
  hideShowDetailsButton?: boolean
  hideShowDetailsWhenCannotRegister?: boolean
}

/** What the player can do with a tournament now. */
export const TournamentButtons = ({ tournament, ...rest }: TournamentButtonsProps) =>
  isFenrookTournament(tournament) ? (
    <FenrookTournamentPlayButton tournament={tournament} {...rest} />
  ) : (
    <MultiplierTournamentButtons tournament={tournament} {...rest} />
  )
