import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { EPromotionPreferenceType } from '@/base/enums'
import { capitalize } from '@/base/format/capitalize'
import type { PermissionPreferenceProps } from '@/common/permissions/PermissionPreferenceCardContent'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { Switch } from '@/design-system/atoms/Switch'
import { Text } from '@/design-system/atoms/Text'
import { useTranslation } from '@/i18n/useTranslation'

/** One optional feature, with the switch by which the player takes part in it. */
export function PermissionSwitch({ permissionPreference, togglePreference }: PermissionPreferenceProps) {
  const { t } = useTranslation()
  const [loyalty = '', quiz = ''] = usePromotionNames(['LoyaltyProgram', 'SplashQuizName'])
  const labels: Partial<Record<EPromotionPreferenceType, string>> = {
    LoyaltyOptIn: capitalize(loyalty),
    SplashOptIn: capitalize(quiz),
    OperatorJackpotOptIn: t('actionSheets.postRegistration.featurePreference.operatorJackpotOptIn.title'),
    MoneyVaultOptIn: t('actionSheets.postRegistration.featurePreference.moneyVaultOptIn.title'),
  }
  const label = labels[permissionPreference.name]

  return (
    <View style={styles.row}>
      <Text.Body1 style={styles.label}>{label}</Text.Body1>
      <Switch
        accessibilityLabel={label}
        value={permissionPreference.accepted}
        onChange={() => togglePreference(permissionPreference)}
      />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gridSize(2) },
  label: { flexShrink: 1 },
}))
