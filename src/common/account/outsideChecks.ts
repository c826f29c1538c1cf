import { deviceStore, readStored } from '@/core/base/AppStorage'
import { useIdentityStore } from '@/core/session/identity'

type OutsideCheck = 'idin' | 'bankConsent'

/** How long a player may take at the bank. */
const LIFE_MS = 3_600_000

const getKey = (check: OutsideCheck) => `outside-check-${check}`
const getPlayer = () => useIdentityStore.getState().user?.sub ?? null

/**
 * The app notes that it has sent this player to a bank's page. Only then does a link that comes back from there act by
 * itself: one from a stranger could tie the stranger's bank account to the player.
 */
export const beginOutsideCheck = (check: OutsideCheck) =>
  deviceStore.set(getKey(check), JSON.stringify({ player: getPlayer(), startedAt: Date.now() }))

/** Whether the player comes back from a page that the app has opened. The answer is yes once. */
export function endOutsideCheck(check: OutsideCheck) {
  const note = readStored<{ player: string | null; startedAt: number }>(getKey(check))
  deviceStore.remove(getKey(check))
  return !!note && note.player === getPlayer() && Date.now() - note.startedAt < LIFE_MS
}
