import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import type { UnixSeconds } from '@/store/records/common'

type LastUpdatedProps = { date?: UnixSeconds; group: 'profile.promotions.boosts' | 'profile.promotions.cashback' }

/** When the back end last counted what promotions have earned. */
export function LastUpdated({ date, group }: LastUpdatedProps) {
  const { t } = useTranslation()
  const datetime = useFormatMoment()(date)
  if (!datetime) return null
  return (
    <Typography.Subtitle2 type="secondary" style={styles.text}>
      {t(`${group}.lastUpdatedText`, { datetime })}
    </Typography.Subtitle2>
  )
}

const styles = StyleSheet.create({ text: { fontWeight: 'bold', textAlign: 'center' } })
