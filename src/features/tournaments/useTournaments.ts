import type { ETournamentRegistrationStatusFilter, ETournamentType, SortOrder } from '@/base/enums'
import type { Read } from '@/core/reading/Read'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import type { GetTournamentsParams } from '@/store/records/tournaments'
import type { Tournament } from './tournamentKind'
import { useTournamentLists } from './useTournamentLists'

type Wanted = { tournamentsStatuses: ETournamentRegistrationStatusFilter[]; order: SortOrder }

/** What runs or is to come. */
export const CURRENT_TOURNAMENTS: Wanted = { tournamentsStatuses: ['Active', 'Scheduled'], order: 'asc' }

/** The tournaments that the operator offers, by their start; none before it is known which kinds these are. */
export function useTournaments({ tournamentsStatuses, order }: Wanted): Read<Tournament[]> {
  const settings = useConfigurationSettingsRead()
  const features = settings.data?.features
  const params: GetTournamentsParams = { tournamentsStatuses, resultsPerPage: 20, order }
  const types: ETournamentType[] = features?.gamesEnabled === true ? ['Fenrook', 'Multiplier'] : ['Multiplier']
  const { data, ...read } = useTournamentLists(
    params,
    !settings.data || features?.tournamentsEnabled === false ? [] : types,
  )
  if (!settings.data) return { data: undefined, isError: settings.isError, refetch: settings.refetch }
  const direction = order === 'asc' ? 1 : -1
  return { ...read, data: data && [...data].sort((a, b) => (a.start - b.start) * direction) }
}
