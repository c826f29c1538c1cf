import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'

/** Whether players may verify themselves by itsme. */
export const useHasItsme = () =>
  !!useConfigurationSettings()?.enabledSocialIdentityProviders?.some(
    ({ identityProviderType }) => identityProviderType === 'ItsMe',
  )
