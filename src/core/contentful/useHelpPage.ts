import { keepPreviousData } from '@tanstack/react-query'
import { useHelpPageQuery } from './client/reads'
import { useContentfulLocale } from './useContentfulLocale'

export function useHelpPage() {
  const locale = useContentfulLocale()
  const { data, isLoading, isError, refetch } = useHelpPageQuery(
    { locale },
    { staleTime: 100_000, gcTime: 10_000_000, placeholderData: keepPreviousData },
  )
  return { data: data?.helpCollection?.items[0], isLoading, isError, refetch }
}
