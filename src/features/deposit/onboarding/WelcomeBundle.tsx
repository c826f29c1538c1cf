import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { Button } from '@/design-system/atoms/Button'
import { Text } from '@/design-system/atoms/Text'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetActionBundlesOverview } from '@/store/api/action-bundles'
import { OnboardingPicture } from './OnboardingPicture'

type WelcomeBundleProps = {
  image?: string
  handleChoosePromotion: () => void
  cardStyle?: StyleProp<ViewStyle>
}

/** Leads a new player to the welcome offer, as long as one waits. */
export function WelcomeBundle({ image, handleChoosePromotion, cardStyle }: WelcomeBundleProps) {
  const { t } = useTranslation()
  const enabled = !!useConfigurationSettings()?.features?.actionBundlesEnabled
  const { data } = useGetActionBundlesOverview(
    // Only their number counts.
    { status: 'Unclaimed', type: 'Registration', pageSize: 0 },
    { query: { enabled } },
  )
  if (!enabled || !data?.paging?.totalItems) return null

  return (
    <Card enableGutters style={cardStyle} contentContainerStyle={styles.column}>
      <OnboardingPicture image={image} />
      <View style={styles.texts}>
        <Text.Subtitle1>{t('actionSheets.postRegistration.welcomeBundleTitle')}</Text.Subtitle1>
        <Text.Body1>{t('actionSheets.postRegistration.welcomeBundleDescriptionLabel')}</Text.Body1>
      </View>
      <Button
        title={t('actionSheets.postRegistration.welcomeBundleChoosePromotionButton')}
        onPress={handleChoosePromotion}
      />
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { gap: gridSize(2) },
  texts: { flexGrow: 1, gap: gridSize(2) },
}))
