import { isValidPhoneNumber } from 'libphonenumber-js/min'
import { useAccountForm } from '@/common/account/useAccountForm'
import { refreshVerifications } from '@/core/reading/refreshes'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetUserProfileHook, useUpdatePhoneNumberHook } from '@/store/api/account'
import { getReason } from '@/store/helpers/getReason'

/** The refusals that are about the number itself have the texts of the field's own rules. */
const reasons: Partial<Record<string, string>> = { PhoneNumberInvalid: 'valid', PhoneNumberAlreadyUsed: 'alreadyUsed' }

const toNumber = (typed = '') => typed.replaceAll(/\s/g, '')

/** The form with which a player changes the phone number, written with its country's code. */
export function useChangePhoneNumber(phoneNumber: string) {
  const { t } = useTranslation()
  const update = useUpdatePhoneNumberHook()
  const readProfile = useGetUserProfileHook()

  return useAccountForm({
    changes: ['phoneNumber'],
    initialValues: { phoneNumber },
    validate(values) {
      const typed = values.phoneNumber.trim()
      if (!typed) return { phoneNumber: t('common.validation.telephoneNumber.required') }
      return isValidPhoneNumber(typed) ? {} : { phoneNumber: t('common.validation.telephoneNumber.valid') }
    },
    send: values => update({ phoneNumber: toNumber(values.phoneNumber) }),
    lookUp: {
      find: async ({ values }) => toNumber((await readProfile()).phoneNumber) === toNumber(values.phoneNumber),
    },
    toastId: 'ChangePhoneNumberToast',
    success: t('profile.personalInfo.changePhoneNumber.changePhoneNumberSuccessMessage'),
    refusal: { group: 'common.validation.telephoneNumber' },
    getReason: error => reasons[getReason(error) ?? ''],
    refresh: refreshVerifications,
  })
}
