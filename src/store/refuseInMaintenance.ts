import { isInMaintenance } from './maintenance'

/** Refuses a request during maintenance, before it is sent. */
export function refuseInMaintenance(method: string, path: string) {
  if (isInMaintenance()) throw `Cancelled because of maintenance: ${method} ${path}`
}
