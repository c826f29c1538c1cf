import { useParams } from '@/core/screens/useParams'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { Alert } from '@/common/Alert'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useLogout } from '@/core/session/useLogout'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { useTranslation } from '@/i18n/useTranslation'
import { ELogoutMethod, ERegulator } from '@/store/enums'

/** Asks a player who has done nothing for a while to stay. The idle time starts anew when the sheet closes or is covered. */
export function InactivityFormSheet() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { onResetTimer } = useParams('InactivityFormSheet')
  const { close } = useOwnScreen()
  const { fullLogout } = useLogout()
  const regulator = useConfigurationSettings()?.regulatorSettings.regulator
  useFocusEffect(useCallback(() => () => void onResetTimer(), [onResetTimer]))

  function logOut() {
    if (regulator === ERegulator.KSA) navigation.navigate('LimitOverviewFormSheet', { source: 'logOut' })
    else if (regulator === ERegulator.DGOJ) navigation.navigate('GamingSessionLogoutFormSheet')
    else void fullLogout(ELogoutMethod.UserAction)
  }

  const confirmText = t('actionSheets.inactivity.confirmButton')
  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none">
      <Alert
        title={t('actionSheets.inactivity.title')}
        description={t('actionSheets.inactivity.description', { confirmText })}
        confirmButtonText={confirmText}
        onPressConfirm={close}
        cancelButtonText={t('actionSheets.inactivity.logOutButton')}
        onPressCancel={logOut}
      />
    </FormSheetScrollView>
  )
}
