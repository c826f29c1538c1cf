import type { EContentType } from '@/base/enums'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'

/** Whether something belongs to the sportsbook; without a content type, whether the operator offers no games. */
export function useIsSports(contentType?: EContentType | null) {
  const settings = useConfigurationSettings()
  return contentType ? contentType === 'Sports' : settings?.features.gamesEnabled !== true
}
