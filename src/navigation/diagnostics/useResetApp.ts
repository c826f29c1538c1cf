import { useQueryClient } from '@tanstack/react-query'
import { reloadAppAsync } from 'expo'
import { clearAllStorage } from '@/base/storage/AppStorage'
import { config } from '@/brands/config'
import { identity } from '@/login/identity'
import { useAuthStore } from '@/login/useAuthStore'

/** Forgets the login and all that was read; "hard" also forgets what is stored on the device. Rejects when a step fails. */
export function useResetApp(mode: 'session' | 'hard' = 'session') {
  const client = useQueryClient()

  return async () => {
    client.clear()
    // Left behind, the credentials would log the player in again at the next start.
    await identity.clearCredentials()
    useAuthStore.getState().setIsLoggedIn(false)
    if (mode === 'session') return
    await clearAllStorage()
    if (config.BUILD_MODE === 'debug') await reloadAppAsync()
  }
}
