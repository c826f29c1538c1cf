import { useIdentityStore } from '@/login/identity'
import { useAuthStore } from '@/login/useAuthStore'

/** The current failure of a login, on the page inside the app or in the system browser. */
export function useAuthError() {
  const embeddedLoginError = useAuthStore(state => state.embeddedLoginError)
  const browserError = useIdentityStore(state => state.error)
  return embeddedLoginError ?? browserError
}
