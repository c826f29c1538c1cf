import { useEffect } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { useNow } from '@/base/time/useNow'
import { useIsInFront } from '@/core/screens/useIsInFront'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useGameJackpotsStore } from './useGameJackpotsStore'

const ASK_AGAIN_MS = 180_000

/** The jackpot of a game; nothing until a banner has asked for it. */
export function useJackpotAmount(id: number) {
  const { appLanguage } = useAppLanguage()
  const value = useGameJackpotsStore(({ jackpots }) => jackpots[id]?.value)
  return value ? format(value, appLanguage) : undefined
}

/** The jackpot of a game, across its card; nothing until the amount is known. */
export function JackpotBanner({ id, style }: { id: number; style?: StyleProp<TextStyle> }) {
  const amount = useJackpotAmount(id)
  const requestJackpot = useGameJackpotsStore(state => state.requestJackpot)
  const isInFront = useIsInFront()
  const now = useNow(isInFront ? ASK_AGAIN_MS : undefined)

  // One that has fallen must not stay promised.
  useEffect(() => {
    if (isInFront) requestJackpot(id)
  }, [id, isInFront, now, requestJackpot])

  if (!amount) return null
  return (
    <Typography.Subtitle2 numberOfLines={1} style={[styles.banner, style]}>
      {amount}
    </Typography.Subtitle2>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  banner: {
    width: '100%',
    paddingHorizontal: gridSize(),
    backgroundColor: color.surface.action['active-default'],
    color: color.text.action['on-active'],
    textAlign: 'center',
  },
}))
