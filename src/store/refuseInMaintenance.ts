import { useAuthStore } from '@/core/session/useAuthStore'

/** Throws the refusal with which a request ends that is not even sent. */
export function refuseInMaintenance(method: string, path: string) {
  if (useAuthStore.getState().auth.precondition === 'Maintenance') {
    throw `Cancelled because of maintenance: ${method} ${path}`
  }
}
