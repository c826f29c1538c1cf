import { Auth0ScreenHint } from '@/core/session/login-page/Auth0ScreenHint'
import { useAuth0Authorize } from '@/core/session/login-page/useAuth0Authorize'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'

export function LogInButton() {
  const { t } = useTranslation()
  const { authorize, authorizing } = useAuth0Authorize()
  return (
    <Button
      testID="LogInButton"
      title={t('common.auth.logInButton')}
      loading={authorizing?.screenHint === Auth0ScreenHint.Login}
      onPress={() => authorize({ screenHint: Auth0ScreenHint.Login })}
    />
  )
}
