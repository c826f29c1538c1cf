import { useMMKVString } from 'react-native-mmkv'
import { deviceStore, parseStored } from './AppStorage'

/** One value on the device, with what changes and removes it. Every reader of the key sees a change at once. */
export function useAppStorage<Value>(key: string) {
  const [text, setText] = useMMKVString(key, deviceStore)
  const setValue = (value: Value) => setText(JSON.stringify(value))
  const removeValue = () => setText(undefined)
  return [parseStored<Value>(text), setValue, removeValue] as const
}
