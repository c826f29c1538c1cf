import { HAS_ADDED_PASSWORD } from '@/core/base/constants'
import { useAppStorage } from '@/core/base/storage/useAppStorage'
import { useIdentityStore } from '@/core/session/identity'

/** Whether the player can log in with a password. One just added is not among the identities until the next login. */
export function useHasPassword() {
  const identities = useIdentityStore(state => state.user?.identities)
  const [hasAddedPassword, setHasAddedPassword] = useAppStorage<boolean>(HAS_ADDED_PASSWORD)
  const hasPassword = !!hasAddedPassword || !!identities?.some(({ provider }) => provider === 'auth0')
  return { hasPassword, setHasAddedPassword }
}
