import { playerNotes } from '@/core/session/playerNotes'

const SUBJECT = 'payment'
const SENT = 'sent-deposit'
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

/** A deposit as it was sent, and the ids of those before it. */
type SentDeposit = { amount: number; known: number[] }

/** Remembers a deposit from when it is sent until its answer comes. It may be paid even if the app ends in between. */
export const sentDeposit = {
  begin: (sent: SentDeposit) => playerNotes.write(SENT, sent),
  find: () => playerNotes.read<SentDeposit>(SENT, LIFE_MS),
  end: () => playerNotes.remove(SENT),
}
