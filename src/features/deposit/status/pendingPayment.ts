import { playerNotes } from '@/core/session/playerNotes'

const SUBJECT = 'payment'
const LIFE_MS = 24 * 3_600_000

/**
 * The payment that a player has started last. Money may be taken after the login or the app has ended, so its result waits
 * for the player to come back.
 */
export const pendingPayment = {
  begin: (depositId: string, playerId: string) => playerNotes.write(SUBJECT, depositId, playerId),
  find: () => playerNotes.read<string>(SUBJECT, LIFE_MS),
  /** The player has seen how it ended. */
  end(depositId?: string) {
    if (pendingPayment.find() === depositId) playerNotes.remove(SUBJECT)
  },
}
