import { useNavigation } from '@react-navigation/native'
import { AccountPage } from '@/common/account/AccountPage'
import { findIdentity } from '@/common/account/findIdentity'
import { LinkRow } from '@/common/account/LinkRow'
import { useFormattedAddress } from '@/common/account/useFormattedAddress'
import { RowsCard } from '@/common/layout/RowsCard'
import { ReadContent } from '@/common/reads/ReadContent'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { useCurrentProfile } from './useCurrentProfile'
import { useIsEmailUnconfirmed } from './useIsEmailUnconfirmed'
import { UserIdentityCard } from './UserIdentityCard'

/** Who the player is, and what of it the player can change. */
export function PersonalInfoScreenWithAuthentication() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const regulator = useConfigurationSettings()?.regulatorSettings.regulator
  const read = useCurrentProfile()
  const { username, email, phoneNumber, domicile } = read.data ?? {}
  const isUnconfirmed = useIsEmailUnconfirmed()

  return (
    <AccountPage>
      <ReadContent read={read} loader={null}>
        {({ identity }) => {
          const [userIdentity] = findIdentity(regulator, identity)
          return userIdentity && <UserIdentityCard userIdentity={userIdentity} />
        }}
      </ReadContent>
      <RowsCard>
        <LinkRow
          icon={IconSource.IdentificationCard}
          title={t('profile.personalInfo.changeUsernameListItemTitle')}
          caption={username}
          onPress={() => navigation.navigate('ChangeUsername')}
        />
        <LinkRow
          icon={IconSource.Envelop}
          title={t('profile.personalInfo.emailListItemTitle')}
          caption={email}
          badge={isUnconfirmed ? '!' : undefined}
          onPress={() => navigation.navigate('ChangeEmail')}
        />
        <LinkRow
          icon={IconSource.Phone}
          title={t('profile.personalInfo.changePhoneNumberListItemTitle')}
          caption={phoneNumber}
          onPress={() => navigation.navigate('ChangePhoneNumber')}
        />
        <LinkRow
          icon={IconSource.MapPin}
          title={t('profile.personalInfo.updateAddressListItemTitle')}
          caption={useFormattedAddress(domicile)}
          onPress={() => navigation.navigate('UpdateAddress')}
        />
      </RowsCard>
    </AccountPage>
  )
}
