import { create } from 'zustand'
import { deviceStore, readStored } from './AppStorage'

/** A store whose data outlives the app under a key on the device. The device answers at once, so it starts with what was kept. */
export function createPreferenceStore<Data extends object, Actions extends object>(
  key: string,
  initial: Data,
  createActions: (set: (change: Partial<Data> | ((data: Data) => Partial<Data>)) => void) => Actions,
) {
  const fields = Object.keys(initial)
  const pick = (record: object) =>
    Object.fromEntries(Object.entries(record).filter(([field]) => fields.includes(field)))

  const store = create<Data & Actions & { rehydrated: boolean }>()(set => ({
    ...initial,
    ...pick(readStored<Data>(key) ?? {}),
    rehydrated: true,
    ...createActions(set as never),
  }))
  store.subscribe(state => deviceStore.set(key, JSON.stringify(pick(state))))
  return store
}
