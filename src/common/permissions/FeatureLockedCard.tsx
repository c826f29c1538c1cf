import { useNavigation } from '@react-navigation/native'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Button } from '@/design-system/atoms/Button'
import { Text } from '@/design-system/atoms/Text'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import type { PromotionPreference } from '@/store/operations/settings'
import { usePromotionPreferenceLabels } from './usePromotionPreferenceLabels'

type FeatureLockedCardProps = { permissionPreference: PromotionPreference; cardStyle?: StyleProp<ViewStyle> }

/** Stands in for a part of a page that the player has not opted in to. */
export function FeatureLockedCard({ permissionPreference, cardStyle }: FeatureLockedCardProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { featureLockedTitle, featureLockedDescriptionLabel } = usePromotionPreferenceLabels(permissionPreference.name)

  return (
    <Card style={[styles.card, cardStyle]}>
      <View style={styles.header}>
        <Text.Subtitle1 numberOfLines={1}>{featureLockedTitle}</Text.Subtitle1>
        <Text.Body2>{featureLockedDescriptionLabel}</Text.Body2>
      </View>
      <Button
        title={t('profile.promotions.permissions.manageOptInPermissionsButton')}
        onPress={() => navigation.navigate('PermissionsOverview')}
        style={styles.button}
      />
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { flexGrow: 1 },
  header: { gap: gridSize(2), margin: gridSize(2) },
  button: { margin: gridSize(2) },
}))
