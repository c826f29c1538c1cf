import { useAuthStore } from '@/core/session/useAuthStore'

/** The pause between two questions whether the maintenance is over. */
export const MAINTENANCE_POLLING_INTERVAL = 10_000

let endedAt = -Infinity
useAuthStore.subscribe(({ auth }, before) => {
  if (before.auth.precondition === 'Maintenance' && auth.precondition !== 'Maintenance') endedAt = Date.now()
})

export const isInMaintenance = () => useAuthStore.getState().auth.precondition === 'Maintenance'

/** Whether the maintenance has just been called over. Parts of the back end may still be coming up. */
export const isAfterMaintenance = () => Math.abs(Date.now() - endedAt) < MAINTENANCE_POLLING_INTERVAL
