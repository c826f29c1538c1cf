import { LIMIT_OVERVIEW_STORE } from '@/core/base/constants'
import type { NavigationContextKind } from '@/core/base/NavigationContextKind'
import { createPreferenceStore } from '@/core/base/storage/createPreferenceStore'

type Data = { lastShownContext?: NavigationContextKind }

/** Where the limit overview was last shown after a login. */
export const useLimitOverviewStore = createPreferenceStore(
  LIMIT_OVERVIEW_STORE,
  { lastShownContext: undefined } as Data,
  set => ({ setLastShownContext: (lastShownContext?: NavigationContextKind) => set({ lastShownContext }) }),
)
