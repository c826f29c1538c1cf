import { ItsmeButton } from '@/common/account/ItsmeButton'
import { useLicence } from '@/core/settings/useLicence'
import { TextDivider } from '@/design-system/components/TextDivider'
import { useTranslation } from '@/i18n/useTranslation'
import { ProfileFormPage } from './ProfileFormPage'
import { UpdateAddressForm } from './UpdateAddressForm'

export function UpdateAddressScreenWithAuthentication() {
  const { t } = useTranslation()
  const { hasItsmeAddress } = useLicence()
  return (
    <ProfileFormPage>
      {({ domicile }) => (
        <>
          {hasItsmeAddress && (
            <>
              <ItsmeButton title={t('profile.personalInfo.updateAddress.updateWithItsmeButton')} />
              <TextDivider text={t('profile.personalInfo.updateAddress.textDivider')} style={{ marginVertical: 0 }} />
            </>
          )}
          {/* Another address, such as the one from itsme, starts the form anew; reading the same one again keeps what is typed. */}
          <UpdateAddressForm key={JSON.stringify(domicile)} domicile={domicile} />
        </>
      )}
    </ProfileFormPage>
  )
}
