import type { Read } from '@/core/reading/Read'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import type { ETournamentRegistrationStatusFilter, ETournamentType, SortOrder } from '@/store/enums'
import type { GetTournamentsParams } from '@/store/records/tournaments'
import type { Tournament } from './tournamentKind'
import { useTournamentLists } from './useTournamentLists'

type Wanted = { tournamentsStatuses: ETournamentRegistrationStatusFilter[]; order: SortOrder }

/** The tournaments that the operator offers, by their start. */
export function useTournaments({ tournamentsStatuses, order }: Wanted): Read<Tournament[]> {
  const features = useConfigurationSettings()?.features
  const params: GetTournamentsParams = { tournamentsStatuses, resultsPerPage: 20, order }
  const types: ETournamentType[] = features?.gamesEnabled === true ? ['Fenrook', 'Multiplier'] : ['Multiplier']
  const { data, ...read } = useTournamentLists(params, features?.tournamentsEnabled === false ? [] : types)
  const direction = order === 'asc' ? 1 : -1
  return { ...read, data: data && [...data].sort((a, b) => (a.start - b.start) * direction) }
}
