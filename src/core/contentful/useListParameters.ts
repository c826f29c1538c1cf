import { useMemo } from 'react'
import { useNow } from '@/base/time/useNow'
import { toGamesParams, toGroupsParams, toRecentWinsParams, toThemesParams, toTopWinsParams } from './listParameters'

// What editors chose for a slider, tab or section, as parameters of the back end's lists. The same entry always gives
// the same record: the React Compiler ensures this only in functions that call a hook, so the others use `useMemo`.

type GamesConfig = Parameters<typeof toGamesParams>[0]
type GroupsConfig = Parameters<typeof toGroupsParams>[0]
type ThemesConfig = Parameters<typeof toThemesParams>[0]
type WinsConfig = Parameters<typeof toRecentWinsParams>[0]
type TopWinsConfig = Parameters<typeof toTopWinsParams>[0]

export const useGamesParams = (config: GamesConfig) => useMemo(() => toGamesParams(config), [config])

export const useCategoriesParams = (config: GroupsConfig) => useMemo(() => toGroupsParams(config), [config])

export const useProvidersParams = (config: GroupsConfig) => useMemo(() => toGroupsParams(config), [config])

export const useThemesParams = (config: ThemesConfig) => useMemo(() => toThemesParams(config), [config])

export const useRecentGamesParams = ({ filterLive }: { filterLive: boolean | null }) =>
  useMemo(() => (filterLive === null ? {} : { filterLive }), [filterLive])

export const useRecentWinsParams = (config: WinsConfig) => useMemo(() => toRecentWinsParams(config), [config])

/** The days move on when the player comes back to the app, not at midnight. */
export const useTopWinsParams = (config: TopWinsConfig) => toTopWinsParams(config, useNow())
