import { playerNotes } from '@/core/session/playerNotes'
import { onLoginEnd } from '@/login/loginEnd'

/** A change as it was sent, what was read just before, and when it was last known to be on its way. */
export type Sent<Input, Before> = { input: Input; before: Before; sentAt?: number }

/** Holds changes from when they are sent until their outcome is known. */
export type SentWrites<Input, Before> = {
  add: (sent: Sent<Input, Before>) => void
  remove: (sent: Sent<Input, Before>) => void
  /** Those that a change with this input might repeat. */
  find: (input: Input) => Sent<Input, Before>[]
}

const sentWrites = new Map<string, Sent<unknown, unknown>>()
onLoginEnd(() => sentWrites.clear())

const isSame = (input: unknown, other: unknown) => JSON.stringify(input) === JSON.stringify(other)

/** Remembers the last change of this name. Sent with another input it is another change. */
export const rememberLast = <Input, Before>(name: string): SentWrites<Input, Before> => ({
  add: sent => void sentWrites.set(name, sent),
  remove: () => void sentWrites.delete(name),
  find(input) {
    const last = sentWrites.get(name) as Sent<Input, Before> | undefined
    return last && isSame(last.input, input) ? [{ ...last, input }] : []
  },
})

const PAYMENT_LIFE_MS = 24 * 3_600_000

/** Remembers the last payment of this name, also after a restart. Whoever pays another amount means the same payment. */
export const rememberPayment = <Input, Before>(name: string): SentWrites<Input, Before> => ({
  add: sent => playerNotes.write(name, sent),
  remove: () => playerNotes.remove(name),
  find: () => [playerNotes.read<Sent<Input, Before>>(name, PAYMENT_LIFE_MS)].filter(last => !!last),
})
