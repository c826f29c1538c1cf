import type { NavigationContextKind } from '@/base/NavigationContextKind'
import { useConfiguration } from '@/core/contentful/useConfiguration'

/** The page about all jackpots, where editors have one. */
export function useJackpotsInfoPage() {
  const { urlIdentifier, context } = useConfiguration().data?.jackpotsInfoPage ?? {}
  return urlIdentifier
    ? { urlIdentifier, context: (context ?? undefined) as NavigationContextKind | undefined }
    : undefined
}
