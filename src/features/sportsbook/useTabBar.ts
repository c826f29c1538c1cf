import { useNavigation } from '@react-navigation/native'

type TabEvents = {
  addListener: (event: 'tabPress', listener: (event: { defaultPrevented: boolean }) => void) => () => void
}

/** The tab bar around this screen; nothing for a page of its own. */
export function useTabBar(): TabEvents | undefined {
  const parent = useNavigation().getParent()
  return parent?.getState()?.type === 'tab' ? (parent as unknown as TabEvents) : undefined
}
