import { Text, type TextProps } from 'react-native'
import { runningDigits } from '@/theme'

/** The running digits of a countdown, within a text in the look of its words. */
export const Digits = (props: TextProps) => <Text allowFontScaling={false} {...props} style={runningDigits} />
