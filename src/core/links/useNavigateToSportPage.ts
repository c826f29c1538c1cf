import type { NavigationContextKind } from '@/base/NavigationContextKind'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { resetTo } from './navigationRef'
import { openReplacement } from './openPlace'

/** Leaves everything for a page that the site's configuration names, as it is often a tab. */
export function useNavigateToSportPage(name: 'sportHome' | 'sportHistory') {
  const page = useConfiguration().data?.[name]
  const params = {
    urlIdentifier: page?.urlIdentifier ?? undefined,
    context: (page?.context ?? undefined) as NavigationContextKind | undefined,
  }
  return () => openReplacement(() => resetTo({ name: 'Root', params }))
}

/** To the first page of the sportsbook. */
export const useNavigateToSportHome = () => useNavigateToSportPage('sportHome')
