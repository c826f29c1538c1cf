import { useWindowDimensions } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useIsInFront } from '@/core/screens/useIsInFront'
import { Text } from '@/design-system/atoms/Text'
import type { OperatorJackpotInstance } from '@/store/operations/operator-jackpots'
import { breakpoints } from '@/theme'
import { getLastChange } from '../jackpotRules'
import { useJackpotTexts } from '../useJackpotTexts'
import { useNowUntil } from '../useNowUntil'
import { useJackpotFont } from './useJackpotFont'

export function useJackpotCaption(jackpot: OperatorJackpotInstance) {
  const now = useNowUntil(useIsInFront() ? getLastChange(jackpot) : 0)
  return useJackpotTexts().getCaption(jackpot, now)
}

export function JackpotCaption({ jackpot }: { jackpot: OperatorJackpotInstance }) {
  const caption = useJackpotCaption(jackpot)
  const isNarrow = useWindowDimensions().width < breakpoints.regular.min['device-width'].xs
  return (
    <Text.Caption
      numberOfLines={1}
      ellipsizeMode="head"
      style={[styles.text, isNarrow && styles.small, useJackpotFont()]}
    >
      {caption}
    </Text.Caption>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  // Clear of the arrow in the corner.
  text: { marginRight: gridSize(2), color: color['white-constant'], fontVariant: ['tabular-nums'] },
  // A countdown with its seconds still fits.
  small: { fontSize: 10.5 },
}))
