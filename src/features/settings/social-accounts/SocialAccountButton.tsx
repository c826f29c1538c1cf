import { useNavigation } from '@react-navigation/native'
import { uncapitalize } from '@/base/format/uncapitalize'
import { useAuth0LinkSocialAccount } from '@/common/account/useAuth0LinkSocialAccount'
import { useAuth0UnlinkSocialAccount } from '@/common/account/useAuth0UnlinkSocialAccount'
import { toIdentityProviderType } from '@/core/session/login-page/connections'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Stamp } from '@/design-system/atoms/Stamp'
import { useTranslation } from '@/i18n/useTranslation'
import { useIdentityStore } from '@/login/identity'
import type { LinkedIdentity, SocialConnection } from './linkedIdentities'

type SocialAccountButtonProps = { identity?: LinkedIdentity; connection: SocialConnection }

/** Links a login, or takes it off the account again as long as another one is left. */
export function SocialAccountButton({ identity, connection }: SocialAccountButtonProps) {
  const { t } = useTranslation()
  const hasOther = useIdentityStore(
    state => !!state.user?.identities?.some(identity => identity.connection !== connection),
  )
  if (!identity) return <ConnectButton connection={connection} />
  if (hasOther) return <DisconnectButton identity={identity} connection={connection} />
  return <Stamp type="success" label={t('profile.settings.socialAccounts.connectedLabel')} />
}

function ConnectButton({ connection }: { connection: SocialConnection }) {
  const { t } = useTranslation()
  const { linkSocialAccount, linking } = useAuth0LinkSocialAccount()
  if (linking) return <ActivityIndicator size="small" style={{ flex: 0 }} />
  return (
    <Button
      mini
      title={t('profile.settings.socialAccounts.connectButton')}
      onPress={() => linkSocialAccount(connection)}
    />
  )
}

function DisconnectButton({ identity, connection }: Required<SocialAccountButtonProps>) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { unlinkSocialConnection } = useAuth0UnlinkSocialAccount()
  const type = toIdentityProviderType(connection)
  const identityProviderName = t(`common.identityProviderType.${uncapitalize(type)}`)

  return (
    <Button
      mini
      type="secondary"
      title={t('profile.settings.socialAccounts.disconnectButton')}
      onPress={() =>
        navigation.navigate('AlertFormSheet', {
          title: t('profile.settings.socialAccounts.disconnectAlertTitle', { identityProviderName }),
          description: t('profile.settings.socialAccounts.disconnectAlertDescription', { identityProviderName }),
          confirmButtonText: t('profile.settings.socialAccounts.disconnectButton'),
          cancelButtonText: t('profile.settings.socialAccounts.cancelButton'),
          onPressConfirm: () => unlinkSocialConnection(type, identity.user_id),
        })
      }
    />
  )
}
