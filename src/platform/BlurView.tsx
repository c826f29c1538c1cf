import { BlurView as NativeBlurView } from 'expo-blur'

/** Fills its parent with a dark blur of what lies behind. */
export const BlurView = () => <NativeBlurView tint="dark" intensity={30} style={fill} />

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const
