import { createContext, useContext } from 'react'

type Drawer = { setOpen: (isOpen: boolean) => Promise<void> }

export const UserMenuDrawerContext = createContext<Drawer>({
  setOpen: () => Promise.reject(new Error('UserMenuDrawerContext has not been initialized')),
})

/** Opens and closes the player's menu from anywhere below it. */
export const useUserMenuDrawer = () => useContext(UserMenuDrawerContext)

/** A sheet would come up behind the open menu, so what opens one in there closes the menu first. */
export function useCloseDrawerBeforeSheet() {
  const { setOpen } = useUserMenuDrawer()
  return () => void setOpen(false)
}
