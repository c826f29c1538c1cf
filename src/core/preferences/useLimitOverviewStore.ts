import { LIMIT_OVERVIEW_STORE } from '@/base/constants'
import type { NavigationContextKind } from '@/base/NavigationContextKind'
import { createPreferenceStore } from '@/base/storage/createPreferenceStore'

type Data = { lastShownContext?: NavigationContextKind }

/** Where the limit overview was last shown after a login. */
export const useLimitOverviewStore = createPreferenceStore(
  LIMIT_OVERVIEW_STORE,
  { lastShownContext: undefined } as Data,
  set => ({ setLastShownContext: (lastShownContext?: NavigationContextKind) => set({ lastShownContext }) }),
)
