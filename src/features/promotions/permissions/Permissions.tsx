import { StyleSheet } from 'react-native-unistyles'
import { useOptInPreferences } from '@/common/permissions/useOptInPreferences'
import { useUpdatePermissionPreferences } from '@/common/permissions/useUpdatePermissionPreferences'
import { ReadContent } from '@/common/reads/ReadContent'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Grid } from '@/design-system/components/Grid'
import { useTranslation } from '@/i18n/useTranslation'
import { PermissionCard } from './PermissionCard'

/** The features that need an opt-in. Consent to all of them covers no more than the player sees here. */
export function Permissions() {
  const { t } = useTranslation()
  const { preferences, features, isError, refetch, ...optIns } = useOptInPreferences()
  const { togglePreference, enableAllPreferences } = useUpdatePermissionPreferences()
  const shown = [
    features?.operatorJackpotsEnabled && optIns.jackpotOptIn,
    optIns.splashOptIn,
    features?.vaultEnabled && optIns.moneyVaultOptIn,
    features?.loyaltyEnabled && optIns.loyaltyOptIn,
  ].filter(optIn => !!optIn)

  return (
    <ReadContent read={{ data: preferences, isError, refetch }} loader={<ActivityIndicator />}>
      {() => (
        <>
          <Button
            type={shown.every(({ accepted }) => accepted) ? 'disabled' : 'primary'}
            title={t('profile.promotions.permissions.enableAllButton')}
            onPress={() => enableAllPreferences(shown)}
            style={styles.enableAll}
          />
          <Grid minItemWidth={240}>
            {shown.map(optIn => (
              <PermissionCard key={optIn.id} permissionPreference={optIn} togglePreference={togglePreference} />
            ))}
          </Grid>
        </>
      )}
    </ReadContent>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  enableAll: { alignSelf: 'flex-end', marginVertical: gridSize(2) },
}))
