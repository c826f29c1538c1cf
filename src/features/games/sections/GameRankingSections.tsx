import { ScrollView, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { isPhoneWidth } from '@/common/banners/bannerSizes'
import type { SectionItemFragment } from '@/core/contentful/documents/sections'
import { GameRankingSection } from './GameRankingSection'

/** So many show at once on a tablet; the half one tells that there are more. */
const PANELS_IN_VIEW = 2.5

/** Rankings below each other on a phone, side by side on a tablet. */
export function GameRankingSections({ configs }: { configs: readonly SectionItemFragment[] }) {
  const window = useWindowDimensions()
  const { left, right } = useSafeAreaInsets()
  const isPhone = isPhoneWidth(window.width)
  const width = isPhone ? undefined : window.width / PANELS_IN_VIEW
  const panels = configs.map(config => (
    <GameRankingSection key={`${config.type}-${config.sys.id}`} config={config} width={width} />
  ))

  if (isPhone) return <View style={[styles.column, styles.insets(left, right)]}>{panels}</View>
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.row, styles.insets(left, right)]}
    >
      {panels}
    </ScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { gap: gridSize(2), paddingVertical: gridSize() },
  row: { gap: gridSize(1.5), paddingVertical: gridSize() },
  insets: (left: number, right: number) => ({ paddingLeft: gridSize(2) + left, paddingRight: gridSize(2) + right }),
}))
