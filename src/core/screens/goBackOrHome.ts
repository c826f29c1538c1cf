import type { NavigationProp, ParamListBase } from '@react-navigation/native'

/** One step back; from a stack with nothing below it, to the root screen. */
export function goBackOrHome(navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack' | 'reset'>) {
  if (navigation.canGoBack()) navigation.goBack()
  else navigation.reset({ index: 0, routes: [{ name: 'Root' }] })
}
