import { useProfile } from '@/core/account/useProfile'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'

/** Whether the player still has to confirm the e-mail address. */
export function useIsEmailUnconfirmed() {
  const { data: profile } = useProfile()
  const isAsked = useConfigurationSettings()?.features?.emailVerificationEnabled
  return !!isAsked && profile?.emailIsVerified === false
}
