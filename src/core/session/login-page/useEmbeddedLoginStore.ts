import { create } from 'zustand'
import { useAuthStore } from '@/login/useAuthStore'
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

/** Closes the login page so that something else can open. If that needs a login, it gets a new page. */
export function closeLoginPage() {
  // Android closes a login in the browser when the player presses a link. That login may then never give an answer.
  if (!useAuthStore.getState().auth.isLoggedIn) useAuthorizingStore.setState({ authorizing: undefined })
  useEmbeddedLoginStore.getState().page?.finish()
}

/** Closes the login page if the login of an earlier start is found again while the page is open. */
useAuthStore.subscribe((state, before) => {
  if (state.auth.isLoggedIn && !before.auth.isLoggedIn) useEmbeddedLoginStore.getState().page?.finish()
})
