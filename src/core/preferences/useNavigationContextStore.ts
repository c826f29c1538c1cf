import { NAVIGATION_CONTEXT_STORE } from '@/core/base/constants'
import { createPreferenceStore } from '@/core/base/createPreferenceStore'
import type { NavigationContextKind } from '@/core/base/NavigationContextKind'

type Data = { lastContext?: NavigationContextKind }

/** The half of the app last used; it also outlives a logout. */
export const useNavigationContextStore = createPreferenceStore(
  NAVIGATION_CONTEXT_STORE,
  { lastContext: undefined } as Data,
  set => ({ setLastContext: (lastContext: NavigationContextKind) => set({ lastContext }) }),
)
