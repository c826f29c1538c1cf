import { createMMKV } from 'react-native-mmkv'

/** The store beneath; read it directly only where the first render must know a value. */
export const deviceStore = createMMKV({ id: 'app' })

/** Values on the device. Each is JSON text, single words and flags too. */
export const AppStorage = {
  getItem: async (key: string) => deviceStore.getString(key) ?? null,
  setItem: async (key: string, text: string) => deviceStore.set(key, text),
  removeItem: async (key: string) => void deviceStore.remove(key),
  getAll: async () => deviceStore.getAllKeys().map(key => ({ key, value: deviceStore.getString(key) ?? '' })),
}

export const clearAllStorage = async () => deviceStore.clearAll()

/** The value of a stored text; a missing or damaged one reads as nothing. */
export function parseStored<Value>(text?: string): Value | undefined {
  try {
    return JSON.parse(text ?? 'null') ?? undefined
  } catch {
    return undefined
  }
}

export const readStored = <Value>(key: string) => parseStored<Value>(deviceStore.getString(key))
