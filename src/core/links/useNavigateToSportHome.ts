import type { NavigationContextKind } from '@/core/base/NavigationContextKind'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { resetTo } from './navigationRef'
import { openInstead } from './openTarget'

/** Leaves everything for the first page of the sportsbook. */
export function useNavigateToSportHome() {
  const page = useConfiguration().data?.sportHome
  const params = {
    urlIdentifier: page?.urlIdentifier ?? undefined,
    context: (page?.context ?? undefined) as NavigationContextKind | undefined,
  }
  return () => openInstead(() => resetTo({ name: 'Root', params }))
}
