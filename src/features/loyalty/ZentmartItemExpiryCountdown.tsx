import { StyleSheet } from 'react-native-unistyles'
import { isTimeUp } from '@/common/promotions/countdown/countdown'
import { Stamp } from '@/design-system/atoms/Stamp'
import { useTimer } from '@/design-system/hooks/useTimer'
import { useTranslation } from '@/i18n/useTranslation'
import type { UnixSeconds } from '@/store/records/common'

/** The time itself stays on one line. */
const NO_BREAK_SPACE = '\u00a0'
const padded = (value: number) => String(value).padStart(2, '0')

/** How long an item is still for sale, to the minute. */
export function ZentmartItemExpiryCountdown({ expiryDate }: { expiryDate: UnixSeconds }) {
  const { t } = useTranslation()
  const timeLeft = useTimer(expiryDate * 1000, { tick: 60_000 })
  const { days = 0, hours = 0, minutes = 0 } = timeLeft
  const parts = [
    ...(days ? [days + t('common.timer.daysShortLabel')] : []),
    padded(hours) + t('common.timer.hoursShortLabel'),
    padded(minutes) + t('common.timer.minutesShortLabel'),
  ]

  return (
    <Stamp
      type="error"
      numberOfLines={2}
      label={
        isTimeUp(timeLeft)
          ? t('promo.loyalty.overview.expiredStampLabel')
          : t('promo.loyalty.overview.expiryDateStampLabel', { expiryCountdown: parts.join(NO_BREAK_SPACE) })
      }
      containerStyle={styles.stamp}
    />
  )
}

const styles = StyleSheet.create({ stamp: { alignSelf: 'flex-start' } })
