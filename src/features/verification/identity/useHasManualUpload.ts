import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import { shouldShowManualUploadOption } from './identityRules'

/** Whether this player may send photos of the identity document. */
export const useHasManualUpload = () =>
  shouldShowManualUploadOption(useLicence(), useConfigurationSettings()?.features?.idVerificationProvider)
