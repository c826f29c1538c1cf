import { useAccountForm } from '@/common/account/useAccountForm'
import { refreshVerifications } from '@/core/reading/refreshes'
import { useLicence } from '@/core/settings/useLicence'
import { useTranslation } from '@/i18n/useTranslation'
import { useChangeAddressHook, useGetUserProfileHook } from '@/store/api/account'
import type { UserDomicile } from '@/store/operations/account'
import { findAddressFaults, isStored, toAddressValues } from './addressRules'

/** The form with which a player changes the home address. */
export function useUpdateAddress(domicile?: UserDomicile) {
  const { t } = useTranslation()
  const licence = useLicence()
  const change = useChangeAddressHook()
  const readProfile = useGetUserProfileHook()

  return useAccountForm({
    changes: ['address'],
    initialValues: toAddressValues(domicile),
    validate(values) {
      const faults = Object.entries(findAddressFaults(values, licence))
      return Object.fromEntries(faults.map(([field, key]) => [field, key && t(key)]))
    },
    // An address that was not stored yet has no country of its own.
    send: ({ countryCode, ...data }) => change(countryCode ? { countryCode, ...data } : data),
    lookUp: {
      before: () => readProfile(),
      find: async ({ values }, before) =>
        !isStored(values, before.domicile) && isStored(values, (await readProfile()).domicile),
    },
    toastId: 'UpdateAddressToast',
    success: t('profile.personalInfo.updateAddress.updateAddressSuccessMessage'),
    refresh: refreshVerifications,
  })
}
