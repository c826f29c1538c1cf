import { useAuthStore } from '@/core/session/useAuthStore'

/** Refuses a request during maintenance, before it is sent. */
export function refuseInMaintenance(method: string, path: string) {
  if (useAuthStore.getState().auth.precondition === 'Maintenance') {
    throw `Cancelled because of maintenance: ${method} ${path}`
  }
}
