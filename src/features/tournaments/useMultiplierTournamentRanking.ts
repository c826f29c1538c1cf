import { useGetMultiplierTournamentRankingInfinite } from '@/store/api/tournament-play'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import { RANKING_PARAMS, RANKING_QUERY, useTournamentRankingData } from './useTournamentRankingData'

export const useMultiplierTournamentRanking = ({ id }: Pick<MultiplierTournamentV2, 'id'>) =>
  useTournamentRankingData(useGetMultiplierTournamentRankingInfinite(id, RANKING_PARAMS, { query: RANKING_QUERY }))
