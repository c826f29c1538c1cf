import { BlurTargetView, BlurView as NativeBlurView } from 'expo-blur'
import { createContext, createRef, type ReactNode, use } from 'react'
import type { View } from 'react-native'

const ground = createRef<View>()
const IsInGround = createContext(false)

/** What can be seen blurred behind a `BlurView` that lies outside. */
export const BlurGround = ({ children }: { children: ReactNode }) => (
  <IsInGround value>
    <BlurTargetView ref={ground} style={{ flex: 1 }}>
      {children}
    </BlurTargetView>
  </IsInGround>
)

/** Fills its parent with a dark blur of what lies behind. Android can't blur what it is part of: there it is dark only. */
export function BlurView() {
  const canBlur = !use(IsInGround)
  return (
    <NativeBlurView
      tint="dark"
      intensity={30}
      blurTarget={canBlur ? ground : undefined}
      blurMethod={canBlur ? 'dimezisBlurViewSdk31Plus' : 'none'}
      style={fill}
    />
  )
}

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const
