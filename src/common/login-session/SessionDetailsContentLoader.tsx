import { type DimensionValue, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import { FontStylesV2, type TypeStyle } from '@/theme'
import { SessionFigures, useIsRowLayout } from './SessionFigures'

/** Holds the place of the session's figures while they load. */
export function SessionDetailsContentLoader() {
  const linkLines = useIsRowLayout() ? 1 : 2
  return (
    <Card enableGutters contentContainerStyle={styles.column}>
      <Line width="80%" />
      <SessionFigures>
        {Array.from({ length: 4 }, (_, index) => (
          <View key={index} style={styles.figure}>
            <View style={styles.amount}>
              <View style={[styles.block, styles.icon]} />
              <Line width="30%" typeStyle="Display6" />
            </View>
            <Line width="80%" />
          </View>
        ))}
      </SessionFigures>
      <Line width="100%" lines={linkLines} />
      <Line width="100%" lines={linkLines} />
      <View style={styles.lastLine}>
        <Line width="50%" typeStyle="Subtitle2" />
      </View>
    </Card>
  )
}

type LineProps = { width: DimensionValue; typeStyle?: TypeStyle; lines?: number }

const Line = ({ width, typeStyle = 'Subtitle1', lines = 1 }: LineProps) => (
  <View style={[styles.block, { width, height: FontStylesV2[typeStyle].lineHeight * lines }]} />
)

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  column: { gap: gridSize(2) },
  block: { borderRadius: radius.sm, backgroundColor: placeholder },
  figure: { gap: gridSize(0.5) },
  amount: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  icon: { width: gridSize(3), height: gridSize(3) },
  lastLine: { alignItems: 'center' },
}))
