import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import type { EVaultSkin } from '@/base/enums'
import { useOptInPreferences } from '@/common/permissions/useOptInPreferences'
import { useUpdatePermissionPreferences } from '@/common/permissions/useUpdatePermissionPreferences'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { refreshMoney } from '@/core/reading/refreshes'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { getLaunchMoneyVaultQueryKey, useLaunchMoneyVaultHook } from '@/store/api/vault'
import { FeatureLockedScreen } from './FeatureLockedScreen'
import { FullScreen } from './FullScreen'
import { LaunchedPage } from './LaunchedPage'
import { LaunchWait } from './LaunchWait'
import { WebViewErrorState } from './WebViewErrorState'

/** The vault that the player opens with tokens; closed to players without promotions, and until they opt in. */
export function VaultWebview({ skin, goBack }: { skin?: string; goBack: () => void }) {
  const { t } = useTranslation()
  const { appLanguage: language } = useAppLanguage()
  const launch = useLaunchMoneyVaultHook()
  const { moneyVaultOptIn, isNotAllowed, isKnown, isError, refetch } = useOptInPreferences()
  const { togglePreference, isPending } = useUpdatePermissionPreferences()
  const params = { language, skin: skin as EVaultSkin | undefined }

  if (isNotAllowed)
    return (
      <SafeAreaScrollView edges={['top', 'right', 'bottom', 'left']}>
        <ErrorStateActions
          header={t('promo.vault.notAllowed.title')}
          informationText={t('promo.vault.notAllowed.description')}
          goBack={goBack}
        />
      </SafeAreaScrollView>
    )
  if (isError) return <WebViewErrorState keyPrefix="promo.vault" refetch={refetch} goBack={goBack} />
  if (!isKnown) return <LaunchWait goBack={goBack} />
  if (moneyVaultOptIn && !moneyVaultOptIn.accepted)
    return (
      <FullScreen edges={['top']}>
        <FeatureLockedScreen permissionPreference={moneyVaultOptIn} togglePreference={togglePreference} />
      </FullScreen>
    )
  return (
    <>
      <LinearGradient colors={['rgb(63, 64, 75)', 'rgb(49, 49, 61)']} style={StyleSheet.absoluteFill} />
      <LaunchedPage
        keyPrefix="promo.vault"
        queryKey={getLaunchMoneyVaultQueryKey(params)}
        launch={request => launch(params, request)}
        // The back end knows of an opt-in only once it has been written.
        enabled={!isPending}
        refresh={refreshMoney}
        background="transparent"
        goBack={goBack}
      />
    </>
  )
}
