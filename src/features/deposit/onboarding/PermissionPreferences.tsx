import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useOptInPreferences } from '@/common/permissions/useOptInPreferences'
import { useUpdatePermissionPreferences } from '@/common/permissions/useUpdatePermissionPreferences'
import { PromotionNamesGate } from '@/common/promotions/PromotionNamesGate'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Text } from '@/design-system/atoms/Text'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import { OnboardingPicture } from './OnboardingPicture'
import { PermissionSwitch } from './PermissionSwitch'

type PermissionPreferencesProps = { image?: string; cardStyle?: StyleProp<ViewStyle> }

/** Lets a new player choose the optional features, one by one or all at once. */
export function PermissionPreferences({ image, cardStyle }: PermissionPreferencesProps) {
  const { t } = useTranslation()
  const { jackpotOptIn, moneyVaultOptIn, loyaltyOptIn, splashOptIn, preferences, features, isKnown, isError, refetch } =
    useOptInPreferences()
  const { enableAllPreferences, togglePreference } = useUpdatePermissionPreferences()
  const shown = [
    features?.operatorJackpotsEnabled && jackpotOptIn,
    features?.vaultEnabled && moneyVaultOptIn,
    features?.loyaltyEnabled && loyaltyOptIn,
    splashOptIn,
  ].filter(optIn => !!optIn)

  return (
    <Card enableGutters style={cardStyle} contentContainerStyle={styles.column}>
      <OnboardingPicture image={image} />
      <View>
        <Text.Subtitle1>{t('actionSheets.postRegistration.featurePreference.title')}</Text.Subtitle1>
        <Text.Caption>({t('actionSheets.postRegistration.featurePreference.optionalLabel')})</Text.Caption>
      </View>
      <Text.Body1>{t('actionSheets.postRegistration.featurePreference.descriptionLabel')}</Text.Body1>
      <PromotionNamesGate>
        {!isKnown && !isError && <ActivityIndicator size="large" />}
        {isError && <ErrorStateActions reload={refetch} />}
        {preferences && (
          <Button
            type={shown.every(({ accepted }) => accepted) ? 'disabled' : 'primary'}
            title={t('actionSheets.postRegistration.featurePreference.enableAllButton')}
            onPress={() => enableAllPreferences(shown)}
            style={styles.end}
          />
        )}
        {shown.map(optIn => (
          <PermissionSwitch key={optIn.id} permissionPreference={optIn} togglePreference={togglePreference} />
        ))}
      </PromotionNamesGate>
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { gap: gridSize(2) },
  end: { alignSelf: 'flex-end' },
}))
