import { deviceStore, readStored } from '@/base/storage/AppStorage'
import { getNow } from '@/base/time/clock'
import { useIdentityStore } from '@/login/identity'

type Note<Value> = { value: Value; writtenAt: number }

export const getPlayerId = () => useIdentityStore.getState().user?.sub ?? ''
const getKey = (subject: string, playerId = getPlayerId()) => `note-${subject}-${playerId}`

/**
 * What the device remembers for one player, even after a logout or restart: the payments and checks that the player has
 * begun outside the app. Other players never see it.
 */
export const playerNotes = {
  write: (subject: string, value: unknown, playerId?: string) =>
    deviceStore.set(getKey(subject, playerId), JSON.stringify({ value, writtenAt: getNow() })),
  /** What was noted, unless it is older than this. */
  read<Value>(subject: string, lifeMs: number, playerId?: string) {
    const note = readStored<Note<Value>>(getKey(subject, playerId))
    return note && getNow() - note.writtenAt < lifeMs ? note.value : undefined
  },
  remove: (subject: string) => deviceStore.remove(getKey(subject)),
  /** Calls `onChange` whenever the note is written or removed. Returns a function that ends this. */
  listen: (subject: string, onChange: () => void) => deviceStore.listen(getKey(subject), onChange),
}
