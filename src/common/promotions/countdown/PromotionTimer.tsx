import { StyleSheet } from 'react-native-unistyles'
import { TextTimer } from '@/design-system/components/TextTimer'
import type { UnixSeconds } from '@/store/records/common'
import { useIsOver } from './useIsOver'
import { useRefreshPromotionsAtEnd } from './useRefreshPromotionsAtEnd'

type PromotionTimerProps = {
  endsAt: UnixSeconds
  label: string
  /** Reverses the warning colours, for players who are waiting for the end. */
  inverted?: boolean
  size?: 'xs'
}

/** The countdown at the foot of a card, until its end. On a narrow one its label and the time take a line each. */
export function PromotionTimer({ endsAt, ...rest }: PromotionTimerProps) {
  useRefreshPromotionsAtEnd(endsAt * 1000)
  return useIsOver(endsAt) ? null : <TextTimer date={endsAt * 1000} style={styles.timer} {...rest} />
}

const styles = StyleSheet.create({ timer: { flexWrap: 'wrap' } })
