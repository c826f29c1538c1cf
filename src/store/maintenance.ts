import { waitAtMost } from '@/base/time/waitAtMost'
import { config } from '@/brands/config'
import { useAuthStore } from '@/login/useAuthStore'

/** The pause between two questions whether the maintenance is over. */
export const MAINTENANCE_POLLING_INTERVAL = 10_000

/** "0" where there is no maintenance. Asked outside the request function, which sends nothing during one. */
export async function readKillSwitch(signal?: AbortSignal) {
  const address = `${config.API_BASE_URL}/killswitch?nocache=${Date.now()}`
  const response = await fetch(address, { signal })
  if (!response.ok) throw new Error(`Network request failed: ${address}`)
  return response.text()
}

let endedAt = -Infinity
let isAsking = false
useAuthStore.subscribe(({ auth }, before) => {
  if (before.auth.precondition === 'Maintenance' && auth.precondition !== 'Maintenance') endedAt = Date.now()
})

export const isInMaintenance = () => useAuthStore.getState().auth.precondition === 'Maintenance'

/** Whether the maintenance has just been called over. Parts of the back end may still be coming up. */
export const isAfterMaintenance = () => isAsking || Math.abs(Date.now() - endedAt) < MAINTENANCE_POLLING_INTERVAL

/**
 * Follows an answer that speaks of maintenance. After a first one the switch is asked before the app closes again: if only a
 * part of the back end stays down, the screen would close the login page and cover games every now and then.
 */
export async function reportMaintenance() {
  if (isAfterMaintenance()) return
  if (endedAt > -Infinity) {
    isAsking = true
    const answer = await waitAtMost(MAINTENANCE_POLLING_INTERVAL, readKillSwitch()).catch(() => undefined)
    isAsking = false
    if (answer === '0') return void (endedAt = Date.now())
  }
  useAuthStore.getState().setPrecondition('Maintenance')
}
