import { create } from 'zustand'
import { useAuthStore } from '../useAuthStore'
import type { Auth0ScreenHint } from './Auth0ScreenHint'

export type LoginAttempt = { screenHint: Auth0ScreenHint; connectionName: string }

/** The login that runs now; a second press of the same button joins it. */
export const useAuthorizingStore = create<{ authorizing?: LoginAttempt }>()(() => ({}))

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

/** Makes way for something else. A login that this asks for is a new one, with a page of its own. */
export function closeLoginPage() {
  // Of a login in the browser, which Android closes for a pressed link, no answer may ever come.
  if (!useAuthStore.getState().auth.isLoggedIn) useAuthorizingStore.setState({ authorizing: undefined })
  useEmbeddedLoginStore.getState().page?.finish()
}

/** The login of an earlier start may be found again late, while the page is open. */
useAuthStore.subscribe((state, before) => {
  if (state.auth.isLoggedIn && !before.auth.isLoggedIn) useEmbeddedLoginStore.getState().page?.finish()
})
