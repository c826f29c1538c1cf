import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { SlidersLayoutFragment } from '@/core/contentful'
import { useGradualCount } from '@/features/games/grids/useGradualCount'
import { getSliderMargins } from './getSliderMargins'
import { getSliderComponent } from './sliderComponents'

/** These fill the window; the others wait, with their requests, until the player moves towards them. */
const FIRST = 5

/** The rows of the lobby. */
export function SlidersTab({ config, hasScrolled }: { config: SlidersLayoutFragment; hasScrolled: boolean }) {
  const entries =
    config.slidersCollection?.items.filter(item => item !== null).filter(item => getSliderComponent(item)) ?? []
  const count = useGradualCount(entries.length, { first: FIRST, step: 1, isPaused: !hasScrolled })

  return (
    <View style={styles.column}>
      {entries.map((entry, index) => {
        const Slider = getSliderComponent(entry)
        if (index >= count || !Slider) return <View key={`placeholder-${index}`} style={styles.placeholder} />
        const name = 'name' in entry ? entry.name : ''
        return <Slider key={`${name}-${index}`} config={entry} style={getSliderMargins(entries, index)} />
      })}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { paddingVertical: gridSize() },
  placeholder: { height: gridSize(20) },
}))
