import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Button } from '@/design-system/atoms/Button'
import { TextTimer } from '@/design-system/components/TextTimer'
import { useTranslation } from '@/i18n/useTranslation'
import { PromoCalendarCard, type PromoCalendarCardProps } from './PromoCalendarCard'
import { useOpenPromotion } from './useOpenPromotion'

type ActivePromoCalendarCardProps = Omit<PromoCalendarCardProps, 'footer'> & {
  /** In milliseconds. */
  end?: number
}

/** A promotion that runs now, with the time left. */
export function ActivePromoCalendarCard({ item, timeRange, end }: ActivePromoCalendarCardProps) {
  const { t } = useTranslation()
  const open = useOpenPromotion(item)
  const footer = (
    <View style={styles.footer}>
      {open && <Button title={item.button || t('promoCalendar.playNowButton')} onPress={open} />}
      {end !== undefined && <TextTimer date={end} label={t('promoCalendar.expiresInLabel')} />}
    </View>
  )
  return <PromoCalendarCard item={item} timeRange={timeRange} footer={footer} />
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  footer: { gap: gridSize(), marginTop: gridSize() },
}))
