import { playerNotes } from '@/core/session/playerNotes'

type OutsideCheck = 'idin' | 'bankConsent'

/** How long a player may take at the bank. */
const LIFE_MS = 3_600_000

const getSubject = (check: OutsideCheck) => `outside-check-${check}`

/**
 * Notes that the app has sent this player to a bank's page. Without this note, a link back from such a page does
 * nothing by itself: a link from a stranger could connect the stranger's bank account to the player.
 */
export const beginOutsideCheck = (check: OutsideCheck) => playerNotes.write(getSubject(check), true)

/** Whether the player comes back from a page that the app has opened. The answer is yes once. */
export function endOutsideCheck(check: OutsideCheck) {
  const isExpected = playerNotes.read(getSubject(check), LIFE_MS) === true
  playerNotes.remove(getSubject(check))
  return isExpected
}
