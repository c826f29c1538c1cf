import type { ScrollView } from 'react-native'
import { KeyboardAwareScrollView as NativeScrollView } from 'react-native-keyboard-controller'
import { withUnistyles } from 'react-native-unistyles'

/** A scroll view that keeps the focused field above the keyboard. */
export const KeyboardAwareScrollView = withUnistyles(NativeScrollView) as unknown as typeof ScrollView
