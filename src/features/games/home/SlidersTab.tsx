import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { SlidersLayoutFragment } from '@/core/contentful'
import { useGradualCount } from '@/features/games/grids/useGradualCount'
import { getSliderMargins } from './getSliderMargins'
import { getSliderComponent } from './sliderComponents'

/** These fill the window of a phone and are drawn at once, the next ones right after. */
const FIRST = 2
/** These fill that of a tablet; the others wait, with their requests, until the player moves towards them. */
const BEFORE_SCROLL = 5

/** The rows of the lobby. */
export function SlidersTab({ config, hasScrolled }: { config: SlidersLayoutFragment; hasScrolled: boolean }) {
  const entries =
    config.slidersCollection?.items.filter(item => item !== null).filter(item => getSliderComponent(item)) ?? []
  const count = useGradualCount(hasScrolled ? entries.length : BEFORE_SCROLL, { first: FIRST, step: 1 })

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
