import { create } from 'zustand'
import { useAuthStore } from './useAuthStore'

export type LoginPage = {
  url: string
  /** Ends the page: with the address that it led to, or with nothing when it was closed. */
  finish: (address?: URL) => void
}

/** The login page that lies over the app now, if any. */
export const useEmbeddedLoginStore = create<{ page?: LoginPage }>()(() => ({}))

/** Shows a page of the identity provider over the app until it is finished or closed. */
export const openLoginPage = (url: string) =>
  new Promise<URL | undefined>(resolve => {
    useEmbeddedLoginStore.getState().page?.finish()
    const finish: LoginPage['finish'] = address => {
      useEmbeddedLoginStore.setState({ page: undefined })
      resolve(address)
    }
    useEmbeddedLoginStore.setState({ page: { url, finish } })
  })

/** The login of an earlier start may be found again late, while the page is open. */
useAuthStore.subscribe((state, before) => {
  if (state.auth.isLoggedIn && !before.auth.isLoggedIn) useEmbeddedLoginStore.getState().page?.finish()
})
