import { useRef } from 'react'
import type { TextInput as NativeTextInput } from 'react-native'
import type { ESpanishTaxRegime } from '@/base/enums'
import { capitalize } from '@/base/format/capitalize'
import { CountryPickerInput } from '@/common/forms/CountryPickerInput'
import { TaxRegimePicker } from '@/common/forms/TaxRegimePicker'
import { useLicence } from '@/core/settings/useLicence'
import { Button } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { FormError } from '@/design-system/components/FormError'
import { TextInput } from '@/design-system/components/TextInput'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserDomicile } from '@/store/operations/account'
import { useUpdateAddress } from './useUpdateAddress'

const inputs = [
  { field: 'city', text: 'city', autoComplete: 'postal-address-locality' },
  { field: 'postalCode', text: 'postalCode', autoComplete: 'postal-code' },
  { field: 'street', text: 'street', autoComplete: 'street-address' },
  { field: 'houseNumber', text: 'houseNumber', autoComplete: undefined },
  { field: 'box', text: 'postalBox', autoComplete: undefined },
  { field: 'province', text: 'province', autoComplete: undefined },
] as const

export function UpdateAddressForm({ domicile }: { domicile?: UserDomicile }) {
  const { t } = useTranslation()
  const { hasFixedCountry, hasTaxRegimes } = useLicence()
  const { formState, errorMessage } = useUpdateAddress(domicile)
  const { values, touched, errors, getFieldProps, setFieldValue, handleSubmit } = formState
  const elements = useRef<Partial<Record<string, NativeTextInput | null>>>({})
  const shown = inputs.filter(({ field }) => hasTaxRegimes || field !== 'province')

  const getPickerProps = (field: 'countryResidenceCode' | 'spanishTaxRegime') => {
    const message = touched[field] ? errors[field] : undefined
    return { required: true, selectedValue: values[field], error: !!message, helperText: message }
  }
  function goOn(from: number) {
    const next = shown[from + 1]
    if (next) elements.current[next.field]?.focus()
    // The tax regime is still to be chosen where there is one.
    else if (!hasTaxRegimes) void handleSubmit()
  }

  return (
    <Card enableGutters>
      {!hasFixedCountry && (
        <CountryPickerInput
          {...getPickerProps('countryResidenceCode')}
          label={t('profile.personalInfo.updateAddress.countryOfResidencePickerInputLabel')}
          onValueChange={code => setFieldValue('countryResidenceCode', code)}
        />
      )}
      {shown.map(({ field, text, autoComplete }, index) => (
        <TextInput
          key={field}
          {...getFieldProps(field)}
          ref={element => {
            elements.current[field] = element
          }}
          required={field !== 'box'}
          selectTextOnFocus
          testID={`Update${capitalize(field)}TextInput`}
          label={t(`profile.personalInfo.updateAddress.${text}TextInputLabel`)}
          placeholder={t(`profile.personalInfo.updateAddress.${text}TextInputPlaceholder`)}
          autoComplete={autoComplete}
          returnKeyType={shown[index + 1] ? 'next' : 'done'}
          onSubmitEditing={() => goOn(index)}
        />
      ))}
      {hasTaxRegimes && (
        <TaxRegimePicker
          {...getPickerProps('spanishTaxRegime')}
          label={t('profile.personalInfo.updateAddress.taxRegimePickerInputLabel')}
          onValueChange={regime => setFieldValue('spanishTaxRegime', regime as ESpanishTaxRegime)}
        />
      )}
      <FormError>{errorMessage}</FormError>
      <Button
        title={t('profile.personalInfo.updateAddress.button')}
        loading={formState.isSubmitting}
        onPress={handleSubmit}
      />
    </Card>
  )
}
