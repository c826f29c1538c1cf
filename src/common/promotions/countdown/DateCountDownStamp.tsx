import { StyleSheet } from 'react-native-unistyles'
import { Stamp } from '@/design-system/atoms/Stamp'
import { useTimer } from '@/design-system/hooks/useTimer'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { UnixSeconds } from '@/store/records/common'
import { isTimeUp } from './countdown'

/** How long a booster pack can still be opened; it hangs over the upper edge of its parent. */
export function DateCountDownStamp({ date }: { date?: UnixSeconds | null }) {
  const { t } = useTranslation()
  const timeLeft = useTimer((date ?? 0) * 1000)
  if (!date) return null

  const { days = 0, hours = 0, minutes = 0, seconds = 0 } = timeLeft
  const parts = [
    ...(days ? [days + t('common.timer.daysShortLabel')] : []),
    hours + t('common.timer.hoursShortLabel'),
    minutes + t('common.timer.minutesShortLabel'),
    seconds + t('common.timer.secondsShortLabel'),
  ]
  const isOver = isTimeUp(timeLeft)
  return (
    <Stamp
      icon={IconSource.Timer}
      variant="highlight"
      type={isOver ? 'error' : 'success'}
      label={isOver ? t('promo.loyalty.overview.expiredStampLabel') : parts.join(' ')}
      containerStyle={styles.stamp}
    />
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  stamp: { position: 'absolute', top: -gridSize(3), right: gridSize(4) },
}))
