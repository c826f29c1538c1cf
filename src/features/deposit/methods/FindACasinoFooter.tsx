import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { openFromSheet } from '@/core/links/openFromSheet'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { Typography } from '@/design-system/atoms/Typography'
import { Link } from '@/design-system/components/Link'
import { useTranslation } from '@/i18n/useTranslation'

/** The way to a gaming hall, where the operator takes deposits in person. */
export function FindACasinoFooter() {
  const { t } = useTranslation()
  const settings = useConfigurationSettings()
  if (!settings?.features?.paymentSettings?.casinoTxEnabled) return null

  return (
    <View style={styles.line}>
      <Typography.Subtitle1>{t('profile.deposit.preferDepositingInPersonLabel')}</Typography.Subtitle1>
      <Link typeStyle="subtitle1" style={styles.link} onPress={() => openFromSheet('LocationsOverview')}>
        {t('profile.deposit.findACasinoLink')}
      </Link>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: gridSize(0.5) },
  link: { fontWeight: 'bold' },
}))
