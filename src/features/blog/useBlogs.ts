import { useNewsContentCollectionQuery } from '@/core/contentful/client/reads'
import { isNewsContent } from '@/core/contentful/guards'
import { useContentfulLocale } from '@/core/contentful/useContentfulLocale'
import { mapRead } from '@/core/reading/mapRead'

type BlogsOptions = { staleTime?: number; excludedIds?: readonly string[] }

/** The site's posts, newest first. */
export function useBlogs({ staleTime, excludedIds = [] }: BlogsOptions = {}) {
  const locale = useContentfulLocale()
  const read = useNewsContentCollectionQuery({ locale }, { staleTime })
  return mapRead(
    read,
    ({ newsContentTypeCollection }) =>
      newsContentTypeCollection?.items.filter(isNewsContent).filter(({ sys }) => !excludedIds.includes(sys.id)) ?? [],
  )
}
