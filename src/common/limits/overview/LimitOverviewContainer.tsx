import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Text } from '@/design-system/atoms/Text'
import type { IconSource } from '@/design-system/icons'
import type { LimitOverviewEntry } from '@/store/operations/account'
import { LimitProgressContainer } from './LimitProgressContainer'

type LimitOverviewContainerProps = {
  currentLimit?: LimitOverviewEntry | null
  isLoading: boolean
  formatValue: (value: number) => string
  limitIcon: IconSource
  /** May begin with a period, which is empty while there is none. */
  limitTitle: string
}

/** One limit: its name and how much of it is used. */
export const LimitOverviewContainer = ({
  currentLimit,
  limitIcon,
  limitTitle,
  ...progress
}: LimitOverviewContainerProps) => {
  const title = capitalize(limitTitle.trim())
  return (
    <View style={styles.entry}>
      <View style={styles.header}>
        <IconSvg source={limitIcon} size={16} />
        <Text.Subtitle2 style={styles.title}>{title}</Text.Subtitle2>
      </View>
      <LimitProgressContainer {...progress} {...currentLimit} label={title} />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // Two in a row where their titles fit on a line, as in sheets on tablets.
  entry: { flexGrow: 1, flexBasis: '40%', minWidth: 200, gap: gridSize() },
  header: { flexDirection: 'row', gap: gridSize(0.5) },
  title: { flexShrink: 1 },
}))
