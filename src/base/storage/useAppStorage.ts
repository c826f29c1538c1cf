import { useCallback, useSyncExternalStore } from 'react'
import { deviceStore, parseStored } from './AppStorage'

/** One value on the device, with what changes and removes it. Every reader of the key sees a change at once. */
export function useAppStorage<Value>(key: string) {
  const listen = useCallback((onChange: () => void) => deviceStore.listen(key, onChange), [key])
  const text = useSyncExternalStore(listen, () => deviceStore.getString(key))
  const setValue = (value: Value) => deviceStore.set(key, JSON.stringify(value))
  const removeValue = () => deviceStore.remove(key)
  return [parseStored<Value>(text), setValue, removeValue] as const
}
