import type { View } from 'react-native'
import { rememberFocus } from '@/design-system/hooks/rememberFocus'

type HoldKeyboard = (covered: View | null, close: () => void) => () => void

/** Keeps the keyboard out of the app that something covers; Escape closes that. A phone's menu does so by itself. */
export const holdKeyboard: HoldKeyboard = () => rememberFocus()
