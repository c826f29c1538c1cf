import type { NavigationContextKind } from '@/base/NavigationContextKind'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { navigationRef } from '@/core/links/navigationRef'

/** The brand's page on responsible gaming. It opens in place of all that lies above the first screen, a game included. */
export function useResponsibleGamingPage() {
  const { urlIdentifier, context } = useConfiguration().data?.responsibleGaming ?? {}
  const params = { urlIdentifier: urlIdentifier ?? '', ...(context && { context: context as NavigationContextKind }) }
  return { hasPage: !!urlIdentifier, openPage: () => navigationRef.navigate('Root', params, { pop: true }) }
}
