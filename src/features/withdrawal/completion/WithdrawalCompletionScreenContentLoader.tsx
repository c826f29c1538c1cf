/*
 * Draws grey blocks roughly where the list, the fee text and the two buttons of the question will
 * appear. It also guards the moment of the swap: the cleanup of its layout effect runs when it is
 * unmounted, in the same commit that puts the question in its place, and shields presses from then
 * on.
 */
import { useLayoutEffect } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { shieldPresses } from '@/design-system/PressShield'
import { SafeAreaView } from '@/platform/SafeAreaView'
import { FontStylesV2 } from '@/theme'

/** Holds the place of the question until it is known what a withdrawal costs. */
export function WithdrawalCompletionScreenContentLoader() {
  const { width, height } = useWindowDimensions()
  // The lower part has a flex of 1, so it gets about a sixth of the height in portrait (5 to 1)
  // and a third in landscape (2 to 1), where the buttons need a larger share.
  const isLandscape = width > height
  // Else an impatient press would answer the question unread.
  useLayoutEffect(() => () => shieldPresses(), [])
  return (
    <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.screen}>
      <ContentColumn style={[styles.part, { flex: isLandscape ? 2 : 5 }]}>
        <View style={[styles.block, styles.title(FontStylesV2.Display5.lineHeight)]} />
        <View style={[styles.block, { height: FontStylesV2.Display6.lineHeight * 6 }]} />
        <View style={[styles.block, { height: isLandscape ? '40%' : '65%' }]} />
      </ContentColumn>
      <ContentColumn style={[styles.part, styles.lower]}>
        <View style={[styles.block, styles.title(FontStylesV2.Display5.lineHeight)]} />
        <View style={[styles.block, styles.button]} />
        <View style={[styles.block, styles.button]} />
      </ContentColumn>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create(({ color, placeholder, radius, spacing: { gridSize } }) => ({
  screen: { flex: 1, gap: gridSize(2), padding: gridSize(2), backgroundColor: color.surface.root },
  part: { overflow: 'hidden' },
  // As wide as the buttons that come here.
  lower: { flex: 1, maxWidth: gridSize(50), minHeight: gridSize(14), justifyContent: 'flex-end' },
  block: { borderRadius: radius.sm, backgroundColor: placeholder },
  // A function, as the height follows the line height of the font that the block stands in for.
  title: (height: number) => ({ width: '70%', height }),
  button: { height: gridSize(3.5) },
}))
