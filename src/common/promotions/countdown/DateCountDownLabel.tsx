import { StyleSheet } from 'react-native-unistyles'
import { Digits } from '@/design-system/atoms/Digits'
import { Text } from '@/design-system/atoms/Text'
import { useTimer } from '@/design-system/hooks/useTimer'
import { useTranslation } from '@/i18n/useTranslation'
import type { UnixSeconds } from '@/store/records/common'
import { formatTimeLeft, isTimeUp } from './countdown'

/** How long a mission still runs. */
export function DateCountDownLabel({ date }: { date: UnixSeconds }) {
  const { t } = useTranslation()
  const timeLeft = useTimer(date * 1000)
  const isOver = isTimeUp(timeLeft)
  return (
    <Text.Body2 style={isOver && styles.over}>
      {isOver ? (
        t('promo.loyalty.overview.expiredStampLabel')
      ) : (
        <>
          {t('profile.promotions.missions.expiresInLabel')} <Digits>{formatTimeLeft(timeLeft)}</Digits>
        </>
      )}
    </Text.Body2>
  )
}

const styles = StyleSheet.create(({ color }) => ({ over: { color: color.text['error-primary'] } }))
