import { read, write } from '@/store/operation'
import type { MultiplierTournamentUserStatus, MultiplierTournamentV2 } from '@/store/records/multiplier-tournaments'
import type { GetTournamentsParams, TournamentRequest, TournamentUserStatuses } from '@/store/records/tournaments'

export const multiplierTournaments = {
  GetMultiplierTournamentsV2: read('/v2/tournaments/multiplier')
    .query<GetTournamentsParams>()
    .answer<{ tournaments: MultiplierTournamentV2[] }>(),
  GetMultiplierTournamentV2: read('/v2/tournaments/multiplier/{tournamentId}').answer<MultiplierTournamentV2>(),
  GetMultiplierTournamentUserStatusesV2: read('/v2/tournaments/multiplier/userstatuses')
    .query<{ ids: number[] }>()
    .answer<TournamentUserStatuses<MultiplierTournamentUserStatus>>(),
  RegisterForMultiplierTournament: write('POST', '/v2/tournaments/multiplier/register').body<TournamentRequest>(),
  CancelRegistrationForMultiplierTournament: write(
    'POST',
    '/v2/tournaments/multiplier/cancel',
  ).body<TournamentRequest>(),
}
