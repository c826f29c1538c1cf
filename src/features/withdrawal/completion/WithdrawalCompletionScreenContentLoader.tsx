import { useWindowDimensions, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { SafeAreaView } from '@/platform/SafeAreaView'
import { FontStylesV2 } from '@/theme'

/** Holds the place of the question until it is known what a withdrawal costs. */
export function WithdrawalCompletionScreenContentLoader() {
  const { width, height } = useWindowDimensions()
  const isLandscape = width > height
  return (
    <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.screen}>
      <View style={[styles.part, { flex: isLandscape ? 2 : 5 }]}>
        <View style={[styles.block, styles.title(FontStylesV2.Display5.lineHeight)]} />
        <View style={[styles.block, { height: FontStylesV2.Display6.lineHeight * 6 }]} />
        <View style={[styles.block, { height: isLandscape ? '40%' : '65%' }]} />
      </View>
      <View style={[styles.part, styles.lower]}>
        <View style={[styles.block, styles.title(FontStylesV2.Display5.lineHeight)]} />
        <View style={[styles.block, styles.button]} />
        <View style={[styles.block, styles.button]} />
      </View>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create(({ color, placeholder, radius, spacing: { gridSize } }) => ({
  screen: { flex: 1, gap: gridSize(2), padding: gridSize(2), backgroundColor: color.surface.root },
  part: { gap: gridSize(2), overflow: 'hidden' },
  lower: { flex: 1, minHeight: gridSize(14), justifyContent: 'flex-end' },
  block: { borderRadius: radius.sm, backgroundColor: placeholder },
  title: (height: number) => ({ width: '70%', height }),
  button: { height: gridSize(3.5) },
}))
