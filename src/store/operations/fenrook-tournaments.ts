import { read } from '@/store/operation'
import type { FenrookTournamentUserStatus, FenrookTournamentV2 } from '@/store/records/fenrook-tournaments'
import type { GetTournamentsParams, TournamentUserStatuses } from '@/store/records/tournaments'

export const fenrookTournaments = {
  GetFenrookTournamentsV2: read('/v2/tournaments/fenrook')
    .query<GetTournamentsParams>()
    .answer<{ tournaments: FenrookTournamentV2[] }>(),
  GetFenrookTournamentV2: read('/v2/tournaments/fenrook/{tournamentId}').answer<FenrookTournamentV2>(),
  GetFenrookTournamentUserStatusesV2: read('/v2/tournaments/fenrook/userstatuses')
    .query<{ ids: number[] }>()
    .answer<TournamentUserStatuses<FenrookTournamentUserStatus>>(),
}
