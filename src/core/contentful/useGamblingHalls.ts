import { useGetGamblingHallsQuery } from './client/reads'
import { isGamblingHall } from './guards'
import { useContentfulLocale } from './useContentfulLocale'

export function useGamblingHalls() {
  const locale = useContentfulLocale()
  const { data, isLoading, isError, refetch } = useGetGamblingHallsQuery(
    { locale },
    { staleTime: 100_000, gcTime: Infinity },
  )
  return { data: data?.gamblingHalls?.items.filter(isGamblingHall), isLoading, isError, refetch }
}
