import { HAS_ADDED_PASSWORD } from '@/base/constants'
import { useAppStorage } from '@/base/storage/useAppStorage'
import { useIdentityStore } from '@/login/identity'

/** Whether the player can log in with a password. One just added is not among the identities until the next login. */
export function useHasPassword() {
  const identities = useIdentityStore(state => state.user?.identities)
  const [hasAddedPassword, setHasAddedPassword] = useAppStorage<boolean>(HAS_ADDED_PASSWORD)
  const hasPassword = !!hasAddedPassword || !!identities?.some(({ provider }) => provider === 'auth0')
  return { hasPassword, setHasAddedPassword }
}
