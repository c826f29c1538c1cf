import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useIsInFront } from '@/core/screens/useIsInFront'
import { Text } from '@/design-system/atoms/Text'
import type { OperatorJackpotInstance } from '@/store/operations/operator-jackpots'
import { useJackpotTexts } from '../useJackpotTexts'
import { useNowUntil } from '../useNowUntil'
import { useJackpotFont } from './useJackpotFont'

export function useJackpotHeading(jackpot: OperatorJackpotInstance) {
  const now = useNowUntil(useIsInFront() ? (jackpot.startTimestamp ?? 0) * 1000 : 0)
  return useJackpotTexts().getHeading(jackpot, now)
}

export function JackpotHeading({ jackpot }: { jackpot: OperatorJackpotInstance }) {
  const heading = useJackpotHeading(jackpot)
  return (
    <View style={styles.frame}>
      <View style={styles.shade} />
      <Text.H5 numberOfLines={1} style={[styles.text, useJackpotFont()]}>
        {heading}
      </Text.H5>
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    // On a narrow phone an amount with its cents needs nearly all of the frame.
    paddingHorizontal: gridSize(0.5),
    borderWidth: 1,
    borderColor: 'rgb(255, 168, 0)',
    borderRadius: radius.brand,
  },
  shade: { position: 'absolute', inset: 0, opacity: 0.7, backgroundColor: color['dark-constant'] },
  text: { color: color['white-constant'], fontVariant: ['tabular-nums'] },
}))
