import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { Alert } from '@/common/sheets/Alert'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { useStartLogout } from '@/core/session/useStartLogout'
import { useLicence } from '@/core/settings/useLicence'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { useTranslation } from '@/i18n/useTranslation'

/** Asks a player who has done nothing for a while to stay. The idle time starts anew when the sheet closes. */
export function InactivityFormSheet() {
  const { t } = useTranslation()
  const { onResetTimer } = useParams('InactivityFormSheet')
  const navigation = useNavigation()
  const { close } = useOwnScreen()
  const startLogout = useStartLogout()
  const { hasIdleLogout } = useLicence()

  // Only closing this sheet resets the idle time. A summary that opens above it by itself is no activity of the player.
  useEffect(() => navigation.addListener('beforeRemove', () => onResetTimer()), [navigation, onResetTimer])

  const confirmText = t('actionSheets.inactivity.confirmButton')
  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none">
      <Alert
        title={t('actionSheets.inactivity.title')}
        description={hasIdleLogout ? t('actionSheets.inactivity.description', { confirmText }) : undefined}
        confirmButtonText={confirmText}
        onPressConfirm={close}
        cancelButtonText={t('actionSheets.inactivity.logOutButton')}
        onPressCancel={startLogout}
      />
    </FormSheetScrollView>
  )
}
