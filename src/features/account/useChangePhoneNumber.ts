import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min'
import { useAccountForm } from '@/common/account/useAccountForm'
import { refreshVerifications } from '@/core/reading/refreshes'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetUserProfileHook, useUpdatePhoneNumberHook } from '@/store/api/account'
import { getReason } from '@/store/helpers/getReason'

/** The refusals that are about the number itself have the texts of the field's own rules. */
const reasons: Partial<Record<string, string>> = { PhoneNumberInvalid: 'valid', PhoneNumberAlreadyUsed: 'alreadyUsed' }

const toNumber = (typed = '') => typed.replaceAll(/\s/g, '')

/** The form with which a player changes the phone number. Without a country's code it is one of the player's own country. */
export function useChangePhoneNumber(phoneNumber: string, countryCode?: string) {
  const { t } = useTranslation()
  const update = useUpdatePhoneNumberHook()
  const readProfile = useGetUserProfileHook()
  const parse = (typed: string) =>
    parsePhoneNumberFromString(typed.trim(), { defaultCountry: countryCode as CountryCode, extract: false })

  return useAccountForm({
    changes: ['phoneNumber'],
    initialValues: { phoneNumber },
    validate(values) {
      if (!values.phoneNumber.trim()) return { phoneNumber: t('common.validation.telephoneNumber.required') }
      const isValid = parse(values.phoneNumber)?.isValid()
      return isValid ? {} : { phoneNumber: t('common.validation.telephoneNumber.valid') }
    },
    send: values => update({ phoneNumber: parse(values.phoneNumber)!.number }),
    lookUp: {
      find: async ({ values }) => toNumber((await readProfile()).phoneNumber) === parse(values.phoneNumber)?.number,
    },
    toastId: 'ChangePhoneNumberToast',
    success: t('profile.personalInfo.changePhoneNumber.changePhoneNumberSuccessMessage'),
    refusal: { group: 'common.validation.telephoneNumber' },
    getReason: error => reasons[getReason(error) ?? ''],
    refresh: refreshVerifications,
  })
}
