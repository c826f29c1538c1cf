import { useGetFenrookTournamentRankingInfinite } from '@/store/api/tournament-play'
import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import { RANKING_PARAMS, RANKING_QUERY, useTournamentRankingData } from './useTournamentRankingData'

export const useFenrookTournamentRanking = ({ id }: Pick<FenrookTournamentV2, 'id'>) =>
  useTournamentRankingData(useGetFenrookTournamentRankingInfinite(id, RANKING_PARAMS, { query: RANKING_QUERY }))
