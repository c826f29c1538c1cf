import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { ErrorState } from '@/common/reads/ErrorState'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { Auth0ScreenHint } from '@/core/session/login-page/Auth0ScreenHint'
import { useAuth0Authorize } from '@/core/session/login-page/useAuth0Authorize'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'

/**
 * Shows its content only to a player who is logged in, once it is known what the licence asks of it; anyone else can log
 * in here.
 */
export function UserAuthenticationWrapper({ children }: { children?: ReactNode }) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const settings = useConfigurationSettingsRead()
  if (!isLoggedIn) return <LogInState />
  if (settings.data) return children
  return settings.isError ? <ErrorStateActions reload={settings.refetch} /> : <ActivityIndicator />
}

function LogInState() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { authorize, authorizing } = useAuth0Authorize()

  return (
    <SafeAreaScrollView>
      <ErrorState
        header={t('common.auth.unauthenticatedErrorStateHeader')}
        informationText={t('common.auth.unauthenticatedErrorStateInformationText')}
      >
        <ButtonColumn>
          <Button
            testID="LogInButton"
            title={t('common.auth.logInButton')}
            loading={authorizing?.screenHint === Auth0ScreenHint.Login}
            onPress={() => authorize({ screenHint: Auth0ScreenHint.Login })}
          />
          <Button
            testID="GoBack"
            type="secondary"
            title={t('common.goBackButton')}
            onPress={() => goBackOrHome(navigation)}
          />
        </ButtonColumn>
      </ErrorState>
    </SafeAreaScrollView>
  )
}
