import { CommonActions, type NavigationState } from '@react-navigation/native'
import { navigationRef } from '@/core/links/navigationRef'
import type { AppParamList } from '@/core/screens/AppStack'
import { useUserMenuDrawer } from './useUserMenuDrawer'

/** The routes that can be opened without parameters. */
export type PlainRoute = {
  [Name in keyof AppParamList]: undefined extends AppParamList[Name] ? Name : never
}[keyof AppParamList]

/** Screens opened one after another from the menu never pile up. Tabs are left as they are. */
export const keepFirstRoute = <State extends NavigationState>(state: State): State =>
  state.type === 'stack' ? { ...state, index: 0, routes: state.routes.slice(0, 1) } : state

/** Closes the menu and opens a screen right above the first one. */
export function useMenuNavigation() {
  const { setOpen } = useUserMenuDrawer()

  return (name: PlainRoute) => {
    void setOpen(false)
    navigationRef.dispatch(state => ({ ...CommonActions.reset(keepFirstRoute(state)), target: state.key }))
    navigationRef.navigate(name as 'SettingsOverview')
  }
}
