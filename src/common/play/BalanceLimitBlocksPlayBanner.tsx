import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import { PlayBanner } from './PlayBanner'
import { useBalanceLimitBlocksPlay } from './useBalanceLimitBlocksPlay'

/** Announces the day from which a balance above the balance limit will keep the player from playing. */
export function BalanceLimitBlocksPlayBanner() {
  const { t } = useTranslation()
  const formatMoment = useFormatMoment()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const { balanceLimitBlockingPlayStartsAt: startsAtSeconds, isBalanceLimitBlockingPlayUpcoming } =
    useBalanceLimitBlocksPlay()
  if (!isLoggedIn || !isBalanceLimitBlockingPlayUpcoming || startsAtSeconds === null) return null

  const message = t('games.balanceLimitBlocksPlayUpcomingMessage', { date: formatMoment(startsAtSeconds) ?? '' })
  return (
    <PlayBanner variant="warning" message={message}>
      <Typography.Display6 style={styles.text}>{message}</Typography.Display6>
    </PlayBanner>
  )
}

const styles = StyleSheet.create(({ color }) => ({ text: { color: color.text['warning-secondary'] } }))
