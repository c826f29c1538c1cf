import { NAVIGATION_CONTEXT_STORE } from '@/base/constants'
import type { NavigationContextKind } from '@/base/NavigationContextKind'
import { createPreferenceStore } from '@/base/storage/createPreferenceStore'

type Data = { lastContext?: NavigationContextKind }

/** The half of the app last used; it also outlives a logout. */
export const useNavigationContextStore = createPreferenceStore(
  NAVIGATION_CONTEXT_STORE,
  { lastContext: undefined } as Data,
  set => ({ setLastContext: (lastContext: NavigationContextKind) => set({ lastContext }) }),
)
