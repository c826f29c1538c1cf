import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import type { AppParamList } from '@/core/screens/AppStack'

/** Takes out the screen beneath this one where it has done its work too; this one and what lies above it stay. */
export function useDropBeneath(...names: (keyof AppParamList)[]) {
  const navigation = useNavigation()
  const { key } = useRoute()
  return () => {
    const state = navigation.getState()
    const beneath = state?.routes[state.routes.findIndex(route => route.key === key) - 1]
    if (state && beneath && names.some(name => name === beneath.name))
      navigation.dispatch({ ...StackActions.pop(), source: beneath.key, target: state.key })
  }
}
