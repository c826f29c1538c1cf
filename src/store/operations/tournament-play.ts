import type { ELanguage } from '@/base/enums'
import { paged, postRead, read, write } from '@/store/operation'
import type { GetTournamentRankingParams, TournamentRankingPage, TournamentRequest } from '@/store/records/tournaments'

export type PlayFenrookTournamentParams = {
  language: ELanguage
  /** Where the tournament page returns the player. */
  exitUrl: string
}

/** Without an address the launch has failed. */
export type TournamentLaunch = { url?: string }

export const tournamentPlay = {
  RegisterForFenrookTournament: write('POST', '/tournaments/fenrook/register').body<TournamentRequest>(),
  PlayFenrookTournament: postRead('/tournaments/fenrook/play')
    .body<TournamentRequest>()
    .query<PlayFenrookTournamentParams>()
    .answer<TournamentLaunch>(),
  GetFenrookTournamentRanking: paged('/tournaments/fenrook/ranking/{tournamentId}', 'pageNumber')
    .query<GetTournamentRankingParams>()
    .answer<TournamentRankingPage>(),
  GetMultiplierTournamentRanking: paged('/tournaments/multiplier/ranking/{tournamentId}', 'pageNumber')
    .query<GetTournamentRankingParams>()
    .answer<TournamentRankingPage>(),
  GetTournamentResults: read('/v2/tournaments/results').query<Record<string, never>>().answer<unknown>(),
  GetTournamentStatistics: read('/v2/tournaments/statistics').query<Record<string, never>>().answer<unknown>(),
  GetTournamentHistory: read('/v2/tournaments/history').query<Record<string, never>>().answer<unknown>(),
  GetTournamentRankingsForUser: read('/tournaments/rankings').query<Record<string, never>>().answer<unknown>(),
}
