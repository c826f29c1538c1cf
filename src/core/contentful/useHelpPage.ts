import { keepPreviousData } from '@tanstack/react-query'
import { mapRead } from '@/core/reading/mapRead'
import { useHelpPageQuery } from './client/reads'
import { useContentfulLocale } from './useContentfulLocale'

export function useHelpPage() {
  const locale = useContentfulLocale()
  const read = useHelpPageQuery(
    { locale },
    { staleTime: 100_000, gcTime: 10_000_000, placeholderData: keepPreviousData },
  )
  return mapRead(read, ({ helpCollection }) => helpCollection?.items[0] ?? null)
}
