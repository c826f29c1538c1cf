import NativeLottieView from 'lottie-react-native'
import { StyleSheet, View } from 'react-native'
import type { LottieViewProps } from './LottieView.types'

/** Like the browser's, it plays once unless told; the library would go on for ever. */
export const LottieView = ({ source, style, loop = false, ...props }: LottieViewProps) => (
  <View style={style}>
    {/* The library takes files of the build, though its types leave them out. */}
    <NativeLottieView {...props} loop={loop} source={source as never} style={StyleSheet.absoluteFill} />
  </View>
)
