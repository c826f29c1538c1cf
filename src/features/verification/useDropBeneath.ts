import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import type { AppParamList } from '@/core/screens/AppStack'

/**
 * Returns a function that removes the screen below this one if it has one of these names, even if the player has
 * already gone back to it. All other screens stay.
 */
export function useDropBeneath(...names: (keyof AppParamList)[]) {
  const navigation = useNavigation()
  const { key } = useRoute()
  const [beneath] = useState(() => {
    const { routes = [] } = navigation.getState() ?? {}
    return routes[routes.findIndex(route => route.key === key) - 1]
  })

  return () => {
    const state = navigation.getState()
    if (names.some(name => name === beneath?.name) && state?.routes.some(route => route.key === beneath?.key))
      navigation.dispatch({ ...StackActions.pop(), source: beneath?.key, target: state.key })
  }
}
