import { waitAtMost } from '@/core/base/time/waitAtMost'
import { useAuthStore } from '@/core/session/useAuthStore'
import { config } from '@/platform/config'

/** The pause between two questions whether the maintenance is over. */
export const MAINTENANCE_POLLING_INTERVAL = 10_000

/** When the switch has last said that there is no maintenance, or no more. */
let deniedAt = -Infinity
useAuthStore.subscribe(({ auth }, before) => {
  if (before.auth.precondition === 'Maintenance' && auth.precondition !== 'Maintenance') deniedAt = Date.now()
})

export const isInMaintenance = () => useAuthStore.getState().auth.precondition === 'Maintenance'

/** Whether the maintenance has just been called over. Parts of the back end may still be coming up. */
export const isAfterMaintenance = () => Math.abs(Date.now() - deniedAt) < MAINTENANCE_POLLING_INTERVAL

/** Asks the switch outside the request function, which sends nothing during maintenance. */
async function askKillSwitch(signal?: AbortSignal) {
  const address = `${config.API_BASE_URL}/killswitch?nocache=${Date.now()}`
  const response = await fetch(address, { signal })
  if (!response.ok) throw new Error(`Network request failed: ${address}`)
  return (await response.text()) === '0'
}

/** Whether the maintenance is over. On a dead connection an answer may never come, and nothing would be asked again. */
export const readIsOver = async (signal?: AbortSignal) =>
  (await waitAtMost(MAINTENANCE_POLLING_INTERVAL, askKillSwitch(signal))) ?? false

let question: Promise<boolean> | undefined

/**
 * An operation is in maintenance, which covers the app. Once the switch has called a maintenance over it is asked first:
 * for a single part that takes longer nobody is interrupted, such as while logging in.
 */
export async function reportMaintenance() {
  if (isInMaintenance() || isAfterMaintenance()) return
  if (deniedAt > -Infinity) {
    question ??= readIsOver()
      .catch(() => false)
      .finally(() => (question = undefined))
    if (await question) {
      deniedAt = Date.now()
      return
    }
  }
  useAuthStore.getState().setPrecondition('Maintenance')
}
