import type { NavigationContextKind } from '@/core/base/NavigationContextKind'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { resetTo } from './navigationRef'

/** Leaves everything for the first page of the sportsbook. */
export function useNavigateToSportHome() {
  const page = useConfiguration().data?.sportHome
  const params = {
    urlIdentifier: page?.urlIdentifier ?? undefined,
    context: (page?.context ?? undefined) as NavigationContextKind | undefined,
  }
  return () => resetTo({ name: 'Root', params })
}
