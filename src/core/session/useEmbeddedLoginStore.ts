import { create } from 'zustand'

/** How the page ended: where it led, or nothing when the player closed it. */
type Finish = (address?: URL) => void

/** The login page that lies over the app now, if any. */
export const useEmbeddedLoginStore = create<{ page?: { url: string; finish: Finish } }>()(() => ({}))

/** Shows a page of the identity provider over the app until it is finished or closed. */
export const openLoginPage = (url: string) =>
  new Promise<URL | undefined>(resolve => {
    useEmbeddedLoginStore.getState().page?.finish()
    const finish: Finish = address => {
      useEmbeddedLoginStore.setState({ page: undefined })
      resolve(address)
    }
    useEmbeddedLoginStore.setState({ page: { url, finish } })
  })
