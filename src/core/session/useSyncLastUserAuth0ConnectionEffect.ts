import { useEffect } from 'react'
import { LAST_USED_AUTH0_CONNECTION } from '@/core/base/constants'
import { deviceStore } from '@/core/base/storage/AppStorage'
import { useIdentityStore } from './identity'
import { useAuthStore } from './useAuthStore'

/** Remembers how the player logged in; the next login page offers the same way first. */
export function useSyncLastUserAuth0ConnectionEffect() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const connection = useIdentityStore(state => state.user?.current_connection)

  useEffect(() => {
    if (isLoggedIn && connection) deviceStore.set(LAST_USED_AUTH0_CONNECTION, JSON.stringify(connection))
  }, [isLoggedIn, connection])
}
