import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { Button } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { FormError } from '@/design-system/components/FormError'
import { TextInput } from '@/design-system/components/TextInput'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import { ProfileFormPage } from './ProfileFormPage'
import { useChangePhoneNumber } from './useChangePhoneNumber'

export const ChangePhoneNumberScreenWithAuthentication = () => (
  <ProfileFormPage>
    {({ phoneNumber, domicile }) => (
      <ChangePhoneNumberForm phoneNumber={phoneNumber ?? ''} countryCode={domicile?.countryCode} />
    )}
  </ProfileFormPage>
)

function ChangePhoneNumberForm({ phoneNumber, countryCode }: { phoneNumber: string; countryCode?: string }) {
  const { t } = useTranslation()
  const { formState, errorMessage } = useChangePhoneNumber(phoneNumber, countryCode)
  const regulator = useConfigurationSettings()?.regulatorSettings.regulator ?? 'BGC'
  const example = findTextKey('profile.personalInfo.changePhoneNumber', `phoneNumberTextInputPlaceholder${regulator}`)

  return (
    <Card enableGutters>
      <TextInput
        {...formState.getFieldProps('phoneNumber')}
        testID="ChangePhoneNumberTextInput"
        label={t('profile.personalInfo.changePhoneNumber.phoneNumberTextInputLabel')}
        placeholder={example && t(example)}
        keyboardType="phone-pad"
        autoComplete="tel"
        onSubmitEditing={formState.handleSubmit}
      />
      <FormError>{errorMessage}</FormError>
      <Button
        title={t('profile.personalInfo.changePhoneNumber.button')}
        loading={formState.isSubmitting}
        onPress={formState.handleSubmit}
      />
    </Card>
  )
}
