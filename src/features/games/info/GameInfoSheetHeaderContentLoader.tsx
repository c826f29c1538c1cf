import { LinearGradient } from 'expo-linear-gradient'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { BACKGROUND_IMAGE_COLUMN_HEIGHT_GRIDSIZE } from './gameInfoLayout'
import { getHeaderFade } from './getHeaderFade'

export function GameInfoSheetHeaderContentLoader({ rowLayout }: { rowLayout: boolean }) {
  const { color, placeholder } = useUnistyles().theme
  return (
    <View style={rowLayout ? styles.side : styles.top}>
      <LinearGradient
        {...getHeaderFade(rowLayout)}
        colors={[placeholder, color.surface['main-primary']]}
        style={StyleSheet.absoluteFill}
      />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing }) => ({
  top: { height: spacing.gridSize(BACKGROUND_IMAGE_COLUMN_HEIGHT_GRIDSIZE) },
  side: { flex: 1, alignSelf: 'stretch' },
}))
