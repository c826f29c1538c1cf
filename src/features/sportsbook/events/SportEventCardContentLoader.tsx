import { memo } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { TextBar } from '@/features/games/cards/TextBar'
import { FontStylesV2 } from '@/theme'
import { SportEventCardContainer } from './SportEventCardContainer'
import { SportEventCardLines } from './SportEventCardDivider'

export const SportEventCardContentLoader = memo(function SportEventCardContentLoader() {
  return (
    <SportEventCardContainer>
      <View style={styles.championship} />
      <TextBar font={FontStylesV2.Display6} width="45%" />
      <SportEventCardLines>
        <View style={styles.time} />
      </SportEventCardLines>
      <TextBar font={FontStylesV2.Display6} width="45%" />
    </SportEventCardContainer>
  )
})

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  championship: {
    alignSelf: 'flex-end',
    width: '25%',
    height: gridSize(3),
    borderRadius: radius.stamp,
    backgroundColor: placeholder,
  },
  time: { width: gridSize(8), height: gridSize(5), borderRadius: radius.button, backgroundColor: placeholder },
}))
