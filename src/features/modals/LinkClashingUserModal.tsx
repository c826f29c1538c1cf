import { StyleSheet } from 'react-native-unistyles'
import { useAction } from '@/base/useAction'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { useBlockAndroidHardwareBackPress } from '@/core/screens/useBlockAndroidHardwareBackPress'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Auth0ScreenHint } from '@/core/session/login-page/Auth0ScreenHint'
import { useAuth0Authorize } from '@/core/session/login-page/useAuth0Authorize'
import { Button } from '@/design-system/atoms/Button'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Text } from '@/design-system/atoms/Text'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { readClash } from './readClash'

/** Offers to link a login to the account that it clashes with. A successful login takes the screen away. */
export function LinkClashingUserModal() {
  const { t } = useTranslation()
  const { jwt } = useParams('LinkClashingUser')
  const { close } = useOwnScreen()
  const { authorize, authorizing, clearCredentials } = useAuth0Authorize()
  const clash = readClash(jwt)
  const { run: cancel } = useAction({ run: clearCredentials, onSuccess: close, onError: close })
  useBlockAndroidHardwareBackPress()

  const link = ({ connection, texts }: NonNullable<typeof clash>) =>
    authorize({
      screenHint: Auth0ScreenHint.Link,
      primaryAccessToken: jwt,
      providerType: connection,
      email: texts.email,
    })

  return (
    <SafeAreaScrollView edges={['top', 'right', 'bottom', 'left']}>
      <IconButton
        source={IconSource.Close}
        accessibilityLabel={t('common.controls.close')}
        onPress={() => cancel()}
        style={styles.close}
      />
      <Text.H5 role="heading" style={styles.header}>
        {t(clash ? 'modals.linkClashingUser.header' : 'common.somethingWentWrongErrorMessage')}
      </Text.H5>
      {clash && (
        <Text.Body1 style={styles.description}>{t('modals.linkClashingUser.description', clash.texts)}</Text.Body1>
      )}
      <ButtonColumn>
        {clash && (
          <Button
            title={t('modals.linkClashingUser.confirmButton')}
            loading={authorizing?.screenHint === Auth0ScreenHint.Link}
            onPress={() => link(clash)}
          />
        )}
        <Button type="secondary" title={t('modals.linkClashingUser.cancelButton')} onPress={() => cancel()} />
      </ButtonColumn>
    </SafeAreaScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  close: { alignSelf: 'flex-end' },
  header: { marginTop: gridSize(2), marginBottom: gridSize(3), textAlign: 'center' },
  description: { marginBottom: gridSize(3), textAlign: 'center' },
}))
