import { useNewsContentCollectionQuery } from '@/core/contentful/client/reads'
import type { NewsContentFragment } from '@/core/contentful/documents/news'
import { isNewsContent } from '@/core/contentful/guards'
import { useContentfulLocale } from '@/core/contentful/useContentfulLocale'

/** An empty entry is a post still on its way. */
export type BlogItem = NewsContentFragment | undefined
const loading: BlogItem[] = Array.from({ length: 10 })

type BlogsOptions = { staleTime?: number; excludedIds?: readonly string[] }

/** The site's posts, newest first. */
export function useBlogs({ staleTime, excludedIds = [] }: BlogsOptions = {}) {
  const locale = useContentfulLocale()
  const { data, isLoading, isError, refetch } = useNewsContentCollectionQuery({ locale }, { staleTime })
  const posts = data?.newsContentTypeCollection?.items.filter(isNewsContent) ?? []
  const blogs = isLoading ? loading : posts.filter(({ sys }) => !excludedIds.includes(sys.id))

  return { blogs, isError, refetch }
}
