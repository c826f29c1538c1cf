import { create } from 'zustand'
import { deviceStore, readStored } from './AppStorage'

const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value)

/**
 * Whether a stored field is of the kind that it starts with, or a single word or number where it starts with nothing.
 * Another version of the app may have written it.
 */
const isUsable = (value: unknown, initial: unknown) =>
  initial === undefined
    ? typeof value !== 'object'
    : typeof value === typeof initial && isRecord(value) === isRecord(initial)

/** A store whose data outlives the app under a key on the device. The device answers at once, so it starts with what was kept. */
export function createPreferenceStore<Data extends object, Actions extends object>(
  key: string,
  initial: Data,
  createActions: (set: (change: Partial<Data> | ((data: Data) => Partial<Data>)) => void) => Actions,
) {
  const pick = (record: object) =>
    Object.fromEntries(
      Object.entries(record).filter(
        ([field, value]) => Object.hasOwn(initial, field) && isUsable(value, initial[field as keyof Data]),
      ),
    )

  const store = create<Data & Actions & { rehydrated: boolean }>()(set => ({
    ...initial,
    ...pick(readStored<Data>(key) ?? {}),
    rehydrated: true,
    ...createActions(set as never),
  }))
  store.subscribe(state => deviceStore.set(key, JSON.stringify(pick(state))))
  return store
}
