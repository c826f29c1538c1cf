import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Auth0ScreenHint } from '@/core/session/login-page/Auth0ScreenHint'
import { useAuth0Authorize } from '@/core/session/login-page/useAuth0Authorize'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'

/** Tells a player who comes back why nobody is logged in any more. */
export function AutoLogoutFormSheet() {
  const { t } = useTranslation()
  const { onResetTimer } = useParams('AutoLogoutFormSheet')
  const { authorize, authorizing } = useAuth0Authorize()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const { close } = useOwnScreen()
  useAnnouncement(t('actionSheets.autoLogout.description'))

  // Closes the sheet after any new login, because its message about the logout is then out of date.
  const leave = useEffectEvent(close)
  useEffect(() => {
    if (isLoggedIn) leave()
  }, [isLoggedIn])

  // Resets the idle time. Its timers only run while a player is logged in.
  useFocusEffect(useCallback(() => () => void onResetTimer(), [onResetTimer]))

  return (
    <FormSheetScrollView androidMinHeight="none" contentContainerStyle={styles.content}>
      <Typography.Display6 role="heading" style={styles.title}>
        {t('actionSheets.autoLogout.title')}
      </Typography.Display6>
      <Typography.Subtitle1 style={styles.text}>{t('actionSheets.autoLogout.description')}</Typography.Subtitle1>
      <ButtonColumn>
        <Button
          title={t('actionSheets.autoLogout.logInButton')}
          loading={!!authorizing}
          onPress={() => authorize({ screenHint: Auth0ScreenHint.Login })}
        />
        <Button type="secondary" title={t('actionSheets.autoLogout.confirmButton')} onPress={close} />
      </ButtonColumn>
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { alignItems: 'center', gap: gridSize(2) },
  title: { fontWeight: 'bold', textAlign: 'center' },
  text: { textAlign: 'center' },
}))
