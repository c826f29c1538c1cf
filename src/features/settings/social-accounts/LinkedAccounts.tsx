import { uncapitalize } from '@/base/format/uncapitalize'
import { config } from '@/brands/config'
import { toIdentityProviderType } from '@/core/session/login-page/connections'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Card } from '@/design-system/components/Card'
import { ListItem } from '@/design-system/components/ListItem'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { useIdentityStore } from '@/login/identity'
import { getAccountName, getOfferedConnections, type LinkedIdentity, type SocialConnection } from './linkedIdentities'
import { SocialAccountButton } from './SocialAccountButton'

const icons: Record<SocialConnection, IconSource> = {
  Itsme: IconSource.Itsme,
  apple: IconSource.Apple,
  facebook: IconSource.Facebook,
  'google-oauth2': IconSource.Google,
  snapchat: IconSource.Snapchat,
  twitter: IconSource.Twitter,
}

/** The other services with which a player can log in, linked or not. */
export function LinkedAccounts() {
  const { t } = useTranslation()
  const enabled = useConfigurationSettings()?.enabledSocialIdentityProviders
  const user = useIdentityStore(state => state.user)
  const identities: LinkedIdentity[] | undefined = user?.identities

  return getOfferedConnections(enabled, config.BUILD_MODE === 'debug').map(({ name, isEnabled }) => {
    const identity = identities?.find(({ connection }) => connection === name)
    return (
      <Card key={name}>
        <ListItem accessible={false} tabIndex={-1}>
          <ListItem.IconSvg source={icons[name]} size={40} />
          <ListItem.Content
            title={t(`common.identityProviderType.${uncapitalize(toIdentityProviderType(name))}`)}
            caption={identity && getAccountName(name, identity, user)}
          >
            {!isEnabled && (
              <Stamp type="info" variant="highlight" label="Debug only" containerStyle={{ alignSelf: 'flex-start' }} />
            )}
          </ListItem.Content>
          <SocialAccountButton identity={identity} connection={name} />
        </ListItem>
      </Card>
    )
  })
}
