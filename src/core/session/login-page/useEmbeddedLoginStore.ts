import { create } from 'zustand'
import { useAuthStore } from '../useAuthStore'

/** Where a login page has led: back to the app, or to a connection that only works in the browser. */
export type LoginPageOutcome = { address: URL } | { connectionName: string }

export type LoginPage = {
  url: string
  /** Ends the page; without an outcome it was closed. */
  finish: (outcome?: LoginPageOutcome) => void
}

/** The login page that lies over the app now, if any. */
export const useEmbeddedLoginStore = create<{ page?: LoginPage }>()(() => ({}))

/** Shows a page of the identity provider over the app until it is finished or closed. */
export const openLoginPage = (url: string) =>
  new Promise<LoginPageOutcome | undefined>(resolve => {
    useEmbeddedLoginStore.getState().page?.finish()
    const finish: LoginPage['finish'] = outcome => {
      useEmbeddedLoginStore.setState({ page: undefined })
      resolve(outcome)
    }
    useEmbeddedLoginStore.setState({ page: { url, finish } })
  })

/** The login of an earlier start may be found again late, while the page is open. */
useAuthStore.subscribe((state, before) => {
  if (state.auth.isLoggedIn && !before.auth.isLoggedIn) useEmbeddedLoginStore.getState().page?.finish()
})
