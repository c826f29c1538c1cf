import { NAVIGATION_CONTEXT_STORE } from '@/core/base/constants'
import type { NavigationContextKind } from '@/core/base/NavigationContextKind'
import { createPreferenceStore } from '@/core/base/storage/createPreferenceStore'

type Data = { lastContext?: NavigationContextKind }

/** The half of the app last used; it also outlives a logout. */
export const useNavigationContextStore = createPreferenceStore(
  NAVIGATION_CONTEXT_STORE,
  { lastContext: undefined } as Data,
  set => ({ setLastContext: (lastContext: NavigationContextKind) => set({ lastContext }) }),
)
