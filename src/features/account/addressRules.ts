import type { ESpanishTaxRegime } from '@/base/enums'
import { validationRules } from '@/base/forms/validationRules'
import type { LicenceRules } from '@/core/settings/licenceRules'
import type { UserDomicile } from '@/store/operations/account'
import { isPostalCodeOf } from './postalCodes'

export type AddressValues = UserDomicile & {
  countryResidenceCode: string
  province: string
  spanishTaxRegime?: ESpanishTaxRegime
}

/** Lists every field, because a submitted form shows errors only for fields that are among its values. */
const empty = {
  countryCode: '',
  city: '',
  postalCode: '',
  street: '',
  houseNumber: '',
  box: '',
  province: '',
  spanishTaxRegime: undefined,
}

/** What the form starts with. Everything that the back end holds of an address goes back to it. */
export const toAddressValues = (domicile?: UserDomicile): AddressValues => ({
  ...empty,
  ...domicile,
  countryResidenceCode: domicile?.countryCode ?? '',
})

const storedFields = ['countryResidenceCode', 'city', 'postalCode', 'street', 'houseNumber', 'box'] as const

/** Whether the back end holds the address of the form. It doesn't return the province or the tax regime. */
export function isStored(values: AddressValues, domicile?: UserDomicile) {
  const stored = toAddressValues(domicile)
  return storedFields.every(field => (stored[field] ?? '') === (values[field] ?? ''))
}

function findPostalCodeFault({ postalCode, countryResidenceCode }: AddressValues) {
  if (!postalCode) return 'required'
  if (!isPostalCodeOf(countryResidenceCode, postalCode)) return 'valid'
  return postalCode.length > validationRules.postalCodeMaxLength ? 'maxLength' : undefined
}

/** The first rule that each field breaks, by the key of its message. */
export function findAddressFaults(
  values: AddressValues,
  { hasFixedCountry, hasTaxRegimes }: Pick<LicenceRules, 'hasFixedCountry' | 'hasTaxRegimes'>,
) {
  const postalCodeFault = findPostalCodeFault(values)
  return {
    countryResidenceCode:
      hasFixedCountry || values.countryResidenceCode ? undefined : 'common.validation.countryResidenceCode.required',
    city: values.city ? undefined : 'common.validation.city.required',
    postalCode: postalCodeFault && (`common.validation.postalCode.${postalCodeFault}` as const),
    street: values.street ? undefined : 'common.validation.street.required',
    houseNumber: values.houseNumber ? undefined : 'common.validation.houseNumber.required',
    province: !hasTaxRegimes || values.province ? undefined : 'common.validation.province.required',
    spanishTaxRegime: !hasTaxRegimes || values.spanishTaxRegime ? undefined : 'common.validation.taxRegime.required',
  } as const
}
