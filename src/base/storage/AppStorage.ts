import { createMMKV } from 'react-native-mmkv'
import { createLogger } from '../createLogger'

const store = createMMKV({ id: 'app' })
const logger = createLogger('Storage')

/**
 * The store beneath; read it directly only where the first render must know a value. A device without room for another
 * byte keeps what it has, and the app goes on without what it could not write.
 */
export const deviceStore = {
  getString: (key: string) => store.getString(key),
  contains: (key: string) => store.contains(key),
  getAllKeys: () => store.getAllKeys(),
  set(key: string, text: string) {
    try {
      store.set(key, text)
    } catch (error) {
      logger.warn(`${key} could not be written`, error)
    }
  },
  remove: (key: string) => void store.remove(key),
  clearAll: () => store.clearAll(),
  /** Calls `onChange` whenever the value changes. Returns a function that ends this. */
  listen(key: string, onChange: () => void) {
    const listener = store.addOnValueChangedListener(changed => changed === key && onChange())
    return () => listener.remove()
  },
}

/** Values on the device. Each is JSON text, single words and flags too. */
export const AppStorage = {
  getItem: async (key: string) => deviceStore.getString(key) ?? null,
  setItem: async (key: string, text: string) => deviceStore.set(key, text),
  removeItem: async (key: string) => deviceStore.remove(key),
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
