import type { ReactNode } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { ModalFrame } from '@/common/sheets/ModalFrame'
import { Image } from '@/design-system/atoms/Image'
import { Pressable } from '@/design-system/atoms/Pressable'

type PictureMessageProps = {
  uri: string
  /** Read out in place of the picture. */
  label: string
  onPress: () => void
  dismiss: () => void
  /** Lies over the foot of the picture. */
  children?: ReactNode
}

/** A message that is all picture: it fills the screen and is pressed as a whole. */
export function PictureMessage({ uri, label, onPress, dismiss, children }: PictureMessageProps) {
  const { width, height } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  return (
    <ModalFrame dismiss={dismiss}>
      <Pressable role="button" aria-label={label} onPress={onPress} style={styles.fill}>
        <Image source={{ uri }} width={width} height={height} style={styles.fill} onError={dismiss} />
      </Pressable>
      <View pointerEvents="none" style={styles.foot(bottom)}>
        {children}
      </View>
    </ModalFrame>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  fill: { width: '100%', height: '100%' },
  foot: (bottom: number) => ({ position: 'absolute', right: 0, bottom: gridSize(3) + bottom, left: 0 }),
}))
