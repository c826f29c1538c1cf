import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useLicence } from '@/core/settings/useLicence'
import { Button } from '@/design-system/atoms/Button'
import { Text } from '@/design-system/atoms/Text'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import { LimitOverview } from './LimitOverview'

/** The player's limits with the way to change them, where the licence wants them on the page. */
export function LimitOverviewCard() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hasLimitCard } = useLicence()
  if (!hasLimitCard) return null

  return (
    <View style={styles.section}>
      <Text.H6>{t('actionSheets.limitOverview.responsibleGamingPageTitle')}</Text.H6>
      <Card enableGutters contentContainerStyle={styles.content}>
        <LimitOverview />
        <Button
          title={t('actionSheets.limitOverview.adjustLimitsButton')}
          onPress={() => navigation.navigate('ResponsibleGamingOverview')}
        />
      </Card>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  section: { gap: gridSize(2) },
  content: { gap: gridSize() },
}))
