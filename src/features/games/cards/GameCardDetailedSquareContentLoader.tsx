import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import { FontStylesV2 } from '@/theme'
import { useMediaSize } from './GameCardDetailedSquare'
import { TextBar } from './TextBar'

type GameCardDetailedSquareContentLoaderProps = { mini?: boolean; style?: StyleProp<ViewStyle> }

export function GameCardDetailedSquareContentLoader({ mini = false, style }: GameCardDetailedSquareContentLoaderProps) {
  const size = useMediaSize(mini)
  return (
    <View style={[styles.row, style]}>
      <Card style={{ width: size, height: size }} contentContainerStyle={styles.filled} />
      <View style={styles.texts}>
        <TextBar font={FontStylesV2.Display6} width="75%" />
        <View style={styles.studio}>
          <TextBar font={FontStylesV2.Subtitle1} width="50%" />
        </View>
        <View style={styles.facts}>
          {!mini && <View style={[styles.filled, styles.fact, { width: '70%' }]} />}
          <View style={[styles.filled, styles.fact]} />
          {!mini && <View style={[styles.filled, styles.fact]} />}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  row: { flexDirection: 'row' },
  filled: { backgroundColor: placeholder },
  texts: { flex: 1, marginLeft: gridSize(1.5) },
  studio: { marginTop: gridSize(0.25) },
  facts: { marginTop: gridSize(1.5), gap: gridSize() },
  fact: { width: '55%', height: FontStylesV2.Subtitle2.lineHeight + gridSize(), borderRadius: radius.stamp },
}))
