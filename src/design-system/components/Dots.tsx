import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Pressable } from '@/design-system/atoms/Pressable'
import { useTranslation } from '@/i18n/useTranslation'

const MAX_DOTS = 10

type DotsProps = {
  numberOfDots?: number
  selectedIndex?: number
  setSelectedIndex?: (index: number) => void
  style?: StyleProp<ViewStyle>
}

/** The page dots of a carousel or a stepper, ten at most. */
export function Dots({ numberOfDots = 0, selectedIndex, setSelectedIndex, style }: DotsProps) {
  const { t } = useTranslation()
  return (
    <View style={[styles.container, style]}>
      {Array.from({ length: Math.min(numberOfDots, MAX_DOTS) }, (_, index) => {
        const dotStyle = index === selectedIndex ? styles.ring : styles.dot
        if (!setSelectedIndex) return <View key={index} style={dotStyle} />
        return (
          <Pressable
            key={index}
            role="button"
            aria-selected={index === selectedIndex}
            accessibilityLabel={`${index + 1} ${t('common.paginationDivider')} ${numberOfDots}`}
            hitSlop={4}
            onPress={() => setSelectedIndex(index)}
            style={dotStyle}
          />
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: gridSize(),
    padding: gridSize(0.5),
    borderRadius: radius.full,
    backgroundColor: color.surface.tertiary,
  },
  dot: { width: gridSize(), height: gridSize(), borderRadius: radius.full, backgroundColor: color.icon.primary },
  ring: {
    width: gridSize(1.25),
    height: gridSize(1.25),
    borderRadius: radius.full,
    borderWidth: 2,
    borderColor: color.icon.primary,
  },
}))
