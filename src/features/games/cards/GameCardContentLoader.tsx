import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { FontStyles } from '@/theme'
import { GameCardNumber } from './GameCardNumber'
import { type GameCardVariant, isTitledVariant } from './gameCardSizes'
import { TextBar } from './TextBar'

type GameCardContentLoaderProps = {
  variant: GameCardVariant
  width: number
  height: number
  number?: number
  style?: StyleProp<ViewStyle>
}

/** Takes the room of a standard or spotlight card. */
export const GameCardContentLoader = memo(function GameCardContentLoader({
  variant,
  width,
  height,
  number,
  style,
}: GameCardContentLoaderProps) {
  const isNumbered = variant === 'number-square'
  return (
    <View style={style}>
      <View
        style={[
          styles.card,
          { width, height },
          isNumbered && styles.numbered,
          variant.endsWith('circle') && styles.round,
        ]}
      />
      {isTitledVariant(variant) && (
        <View style={styles.titles}>
          <TextBar font={FontStyles.Subtitle2} />
          <TextBar font={FontStyles.Caption} />
        </View>
      )}
      {isNumbered && <GameCardNumber number={number} />}
    </View>
  )
})

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  card: { borderRadius: radius.brand, backgroundColor: placeholder },
  round: { borderRadius: radius.full },
  numbered: { marginBottom: gridSize(2) },
  titles: { width: '65%', marginTop: gridSize(), gap: gridSize(0.5) },
}))
