import { SafeAreaView as NativeSafeAreaView } from 'react-native-safe-area-context'
import { withUnistyles } from 'react-native-unistyles'

/** A view whose padding keeps its content clear of notches and system bars on the given edges. */
export const SafeAreaView = withUnistyles(NativeSafeAreaView)
