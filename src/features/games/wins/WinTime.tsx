import type { StyleProp, TextStyle } from 'react-native'
import { formatShortDistance } from '@/base/format/formatMoment'
import { useNow } from '@/base/time/useNow'
import { Typography } from '@/design-system/atoms/Typography'
import { useLocale } from '@/i18n/useLocale'

const MINUTE_MS = 60_000

/** How long ago a win was, from a minute on; a phone whose clock is behind gives no wins in the future. */
export function WinTime({ timestamp, style }: { timestamp: number; style?: StyleProp<TextStyle> }) {
  const locale = useLocale()
  const now = useNow(MINUTE_MS)
  return (
    <Typography.Subtitle2 numberOfLines={1} style={style}>
      {formatShortDistance(Math.min(timestamp * 1000, now - MINUTE_MS), now, { locale, addSuffix: true })}
    </Typography.Subtitle2>
  )
}
