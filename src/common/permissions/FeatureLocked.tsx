import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { PromotionNamesGate } from '@/common/promotions/PromotionNamesGate'
import { Button } from '@/design-system/atoms/Button'
import { Text } from '@/design-system/atoms/Text'
import { useTranslation } from '@/i18n/useTranslation'
import { PermissionPreferenceCardContent, type PermissionPreferenceProps } from './PermissionPreferenceCardContent'
import { usePromotionPreferenceLabels } from './usePromotionPreferenceLabels'

/** Takes the place of a feature that the player has not opted in to, which can be done here. */
export function FeatureLocked({ permissionPreference, togglePreference }: PermissionPreferenceProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { featureLockedTitle, featureLockedDescriptionLabel } = usePromotionPreferenceLabels(permissionPreference.name)

  return (
    <View style={styles.column}>
      <PromotionNamesGate>
        <View style={styles.header}>
          <Text.H5 role="heading">{featureLockedTitle}</Text.H5>
          <Text.Body2>{featureLockedDescriptionLabel}</Text.Body2>
        </View>
        <PermissionPreferenceCardContent
          permissionPreference={permissionPreference}
          togglePreference={togglePreference}
          containerStyle={styles.content}
          imageContainerStyle={styles.picture}
        />
      </PromotionNamesGate>
      <View style={styles.buttons}>
        <Button
          title={t('profile.promotions.permissions.manageOptInPermissionsButton')}
          onPress={() => navigation.navigate('PermissionsOverview')}
        />
        {navigation.canGoBack() && (
          <Button
            type="secondary"
            title={t('profile.promotions.permissions.goBackButton')}
            onPress={() => navigation.goBack()}
          />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  column: { flexGrow: 1, gap: gridSize(2) },
  header: { gap: gridSize(2) },
  content: { paddingHorizontal: 0 },
  picture: { overflow: 'hidden', borderRadius: radius.lg },
  buttons: { gap: gridSize() },
}))
