import type { StyleProp, TextStyle } from 'react-native'
import { formatDistance } from '@/core/base/format/formatMoment'
import { useLocale } from '@/core/base/format/useLocale'
import { useNow } from '@/core/base/time/useNow'
import { Typography } from '@/design-system/atoms/Typography'

/** How long ago a win was, in words; a phone whose clock is behind gives no wins in the future. */
export function WinTime({ timestamp, style }: { timestamp: number; style?: StyleProp<TextStyle> }) {
  const locale = useLocale()
  const now = useNow(60_000)
  return (
    <Typography.Subtitle2 numberOfLines={1} style={style}>
      {formatDistance(Math.min(timestamp * 1000, now), now, { locale, addSuffix: true })}
    </Typography.Subtitle2>
  )
}
