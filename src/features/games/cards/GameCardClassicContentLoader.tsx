import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import { FontStyles } from '@/theme'
import { TextBar } from './TextBar'

type GameCardClassicContentLoaderProps = { width: number; height: number; style?: StyleProp<ViewStyle> }

export const GameCardClassicContentLoader = memo(function GameCardClassicContentLoader({
  width,
  height,
  style,
}: GameCardClassicContentLoaderProps) {
  return (
    <Card style={style} contentContainerStyle={{ width }}>
      <View style={[styles.media, { width, height }]} />
      <View style={styles.names}>
        <TextBar font={FontStyles.Caption} width={width * 0.75} />
        <TextBar font={FontStyles.Caption} width={width * 0.55} />
      </View>
    </Card>
  )
})

const styles = StyleSheet.create(({ placeholder, spacing: { gridSize } }) => ({
  media: { backgroundColor: placeholder },
  names: { marginHorizontal: gridSize(), marginVertical: gridSize(0.5) },
}))
