import { StyleSheet } from 'react-native-unistyles'
import { Text } from '@/design-system/atoms/Text'
import { useTimer } from '@/design-system/hooks/useTimer'
import { useTranslation } from '@/i18n/useTranslation'
import type { UnixSeconds } from '@/store/records/common'
import { runningDigits } from '@/theme/typography'
import { formatTimeLeft, isTimeUp } from './countdown'

/** How long a mission still runs. */
export function DateCountDownLabel({ date }: { date: UnixSeconds }) {
  const { t } = useTranslation()
  const timeLeft = useTimer(date * 1000)
  const isOver = isTimeUp(timeLeft)
  return (
    <Text.Body2 style={[styles.label, isOver && styles.over]}>
      {isOver
        ? t('promo.loyalty.overview.expiredStampLabel')
        : `${t('profile.promotions.missions.expiresInLabel')} ${formatTimeLeft(timeLeft)}`}
    </Text.Body2>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  label: runningDigits,
  over: { color: color.surface['error-primary'] },
}))
