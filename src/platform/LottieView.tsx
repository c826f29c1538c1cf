import NativeLottieView from 'lottie-react-native'
import { StyleSheet, View } from 'react-native'
import type { LottieViewProps } from './LottieView.types'

export const LottieView = ({ source, style, ...props }: LottieViewProps) => (
  <View style={style}>
    {/* The library takes files of the build, though its types leave them out. */}
    <NativeLottieView {...props} source={source as never} style={StyleSheet.absoluteFill} />
  </View>
)
