import { keepPreviousData } from '@tanstack/react-query'
import { useRichContentPageQuery } from './client/reads'
import { PageType } from './contentKinds'
import { useContentfulLocale } from './useContentfulLocale'

export function useRichContentPage(variables: { urlIdentifier?: string }) {
  const locale = useContentfulLocale()
  return useRichContentPageQuery(
    { locale, pageType: PageType.RichContent, ...variables },
    { staleTime: 1_000_000, placeholderData: keepPreviousData },
  )
}
