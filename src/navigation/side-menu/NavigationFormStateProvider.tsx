import { useNavigationState } from '@react-navigation/native'
import { createContext, type ReactNode, useContext, useState } from 'react'
import { navigationRef } from '@/core/links/navigationRef'
import type { Link } from '../root/rootContent'
import { findActiveItem, getRouteBelow, isActiveLink, type SideMenuItem } from './activeLink'

type FormState = {
  route?: ReturnType<typeof getRouteBelow>
  /** The item whose group is open. */
  openSysId?: string
  setOpenSysId?: (sysId?: string) => void
}

export const NavigationFormStateContext = createContext<FormState>({})

/** The root stack does not know what is open in a tab that nobody has left since the start; the container does. */
const selectRouteBelow = (stack: Parameters<typeof getRouteBelow>[0]) =>
  getRouteBelow(navigationRef.getRootState() ?? stack)

type Props = { items: readonly (SideMenuItem | null)[]; children: ReactNode }

/** Knows the screen below the menu, and opens the group that leads to it. */
export function NavigationFormStateProvider({ items, children }: Props) {
  const route = useNavigationState(selectRouteBelow)
  const activeSysId = findActiveItem(items, route)?.sys.id
  const [openSysId, setOpenSysId] = useState(activeSysId)
  const [place, setPlace] = useState({ route, activeSysId })

  // The group that the player has opened stays open for the same screen below. Another screen opens its own group.
  if (place.route !== route || place.activeSysId !== activeSysId) {
    setPlace({ route, activeSysId })
    setOpenSysId(activeSysId)
  }

  return <NavigationFormStateContext value={{ route, openSysId, setOpenSysId }}>{children}</NavigationFormStateContext>
}

export const useIsActiveLink = (link: Link) => isActiveLink(link, useContext(NavigationFormStateContext).route)

/** Only one group is open at a time. */
export function useNavigationItemToggle(sysId: string) {
  const { openSysId, setOpenSysId } = useContext(NavigationFormStateContext)
  const isOpen = openSysId === sysId
  return { isOpen, toggle: () => setOpenSysId?.(isOpen ? undefined : sysId) }
}
