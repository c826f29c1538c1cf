import { create } from 'zustand'
import type { EPreconditionType } from '@/base/enums'

/** A condition of the whole app that the back end has reported. */
export type AuthPrecondition = EPreconditionType | 'TooManyRequests' | 'Maintenance'

type AuthStore = {
  auth: { isLoggedIn: boolean; precondition?: AuthPrecondition }
  /** Until the login of an earlier start has been checked, a visitor may turn out to be its player. */
  isLoginKnown: boolean
  /** The failure of the last login on the page inside the app. */
  embeddedLoginError?: Error
  setIsLoggedIn: (isLoggedIn: boolean) => void
  setPrecondition: (precondition?: AuthPrecondition) => void
  setEmbeddedLoginError: (embeddedLoginError?: Error) => void
}

export const useAuthStore = create<AuthStore>()(set => ({
  auth: { isLoggedIn: false },
  isLoginKnown: false,
  setIsLoggedIn: isLoggedIn => set(({ auth }) => ({ auth: { ...auth, isLoggedIn }, isLoginKnown: true })),
  setPrecondition: precondition => set(({ auth }) => ({ auth: { ...auth, precondition } })),
  setEmbeddedLoginError: embeddedLoginError => set({ embeddedLoginError }),
}))

/** Whether the screen about too many requests is opening: it closes all others, and what stands on them is lost. */
export const isClosingScreens = () => useAuthStore.getState().auth.precondition === 'TooManyRequests'
