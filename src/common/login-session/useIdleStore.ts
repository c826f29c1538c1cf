import { create } from 'zustand'
import { createLogger } from '@/base/createLogger'

export const logger = createLogger('⌛ InactivityDetector')

type IdleStore = {
  idle: { isIdle: boolean }
  setIsIdle: (isIdle: boolean) => void
}

/** While it is set, the clock of the login session stands still. */
export const useIdleStore = create<IdleStore>()((set, get) => ({
  idle: { isIdle: false },
  setIsIdle(isIdle) {
    if (isIdle === get().idle.isIdle) return
    logger.info('Setting isIdle', isIdle)
    set({ idle: { isIdle } })
  },
}))
