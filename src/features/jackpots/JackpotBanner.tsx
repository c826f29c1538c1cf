import { useEffect } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/core/base/format/format'
import { useAppLanguage } from '@/core/base/language/useAppLanguage'
import { Typography } from '@/design-system/atoms/Typography'
import { useGameJackpotsStore } from './useGameJackpotsStore'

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

  useEffect(() => requestJackpot(id), [id, requestJackpot])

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
