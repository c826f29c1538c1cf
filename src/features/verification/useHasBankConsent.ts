import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'

/** Whether players can have their accounts verified on their bank's own page. */
export const useHasBankConsent = () => !!useConfigurationSettings()?.features?.paymentSettings?.trueLayerDataEnabled
