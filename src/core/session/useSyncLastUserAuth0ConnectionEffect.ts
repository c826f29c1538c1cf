import { useEffect } from 'react'
import { LAST_USED_AUTH0_CONNECTION } from '@/base/constants'
import { deviceStore } from '@/base/storage/AppStorage'
import { useIdentityStore } from '@/login/identity'
import { useAuthStore } from '@/login/useAuthStore'

/** Remembers how the player logged in; the next login page offers the same way first. */
export function useSyncLastUserAuth0ConnectionEffect() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const connection = useIdentityStore(state => state.user?.current_connection)

  useEffect(() => {
    if (isLoggedIn && connection) deviceStore.set(LAST_USED_AUTH0_CONNECTION, JSON.stringify(connection))
  }, [isLoggedIn, connection])
}
