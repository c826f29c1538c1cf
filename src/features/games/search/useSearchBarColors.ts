import { useUnistyles } from 'react-native-unistyles'

/** The search field of a native header. */
export function useSearchBarColors() {
  const { text, surface } = useUnistyles().theme.color
  return {
    barTintColor: surface['overlay-clear'],
    textColor: text.primary,
    tintColor: text.primary,
    hintTextColor: text.action.inactive,
    headerIconColor: text.primary,
  }
}
