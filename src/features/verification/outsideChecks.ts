import { waitAtMost } from '@/base/time/waitAtMost'
import { playerNotes } from '@/core/session/playerNotes'
import { rememberLogin } from '@/login/loginEnd'

type OutsideCheck = 'idin' | 'bankConsent'

/** How long a player may take at the bank. */
const LIFE_MS = 3_600_000
/** On a bad line an answer may take six seconds. */
const PATIENCE_MS = 8000

const getSubject = (check: OutsideCheck) => `outside-check-${check}`

/**
 * Notes that the app has sent this player to a bank's page. Without this note, a link back from such a page does
 * nothing by itself: a link from a stranger could connect the stranger's bank account to the player.
 */
export const beginOutsideCheck = (check: OutsideCheck) => playerNotes.write(getSubject(check), true)

export const isOutsideCheckExpected = (check: OutsideCheck) => playerNotes.read(getSubject(check), LIFE_MS) === true

/** Whether the player comes back from a page that the app has opened. The answer is yes once. */
export function endOutsideCheck(check: OutsideCheck) {
  const isExpected = isOutsideCheckExpected(check)
  playerNotes.remove(getSubject(check))
  return isExpected
}

/**
 * The same on the way back. The login may have ended at the bank, which the first read tells: then there is no answer, and
 * the note waits for this player's next login.
 */
export async function returnFromOutsideCheck(check: OutsideCheck, read: () => Promise<unknown>) {
  const isSameLogin = rememberLogin()
  await waitAtMost(
    PATIENCE_MS,
    read().catch(() => {}),
  )
  return isSameLogin() ? endOutsideCheck(check) : undefined
}
