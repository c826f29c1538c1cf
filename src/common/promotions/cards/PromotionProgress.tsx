import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Progress } from '@/design-system/atoms/Progress'
import { Text } from '@/design-system/atoms/Text'
import { RiveView } from '@/platform/RiveView'

export type PromotionProgressProps = {
  /** 1 is complete. */
  progress: number
  progressPercentage: string
  progressLabel: string
  /** An animation at the end of the bar; other kinds of files are left out. */
  riveUrl?: string | null
  stops?: readonly number[]
}

/** How far a promotion has come. */
export const PromotionProgress = ({
  progress,
  progressPercentage,
  progressLabel,
  riveUrl,
  stops,
}: PromotionProgressProps) => (
  <View style={styles.progress}>
    <View style={styles.labels}>
      <Text.Caption style={styles.label}>{progressLabel}</Text.Caption>
      <Text.CaptionBold style={styles.percentage}>{progressPercentage}</Text.CaptionBold>
    </View>
    <View style={styles.track}>
      <Progress aria-label={progressLabel} progress={progress} stops={stops} />
      {riveUrl?.endsWith('.riv') && <RiveView source={riveUrl} style={styles.animation} />}
    </View>
  </View>
)

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  progress: { gap: gridSize() },
  labels: { flexDirection: 'row', gap: gridSize(0.5) },
  label: { color: color.text.tertiary },
  percentage: { color: color.text.action['secondary-default'] },
  track: { justifyContent: 'center' },
  animation: { position: 'absolute', right: -gridSize(1.5), width: gridSize(3), height: gridSize(3) },
}))
