import { getLicenceRules } from './licenceRules'
import { useConfigurationSettings } from './useConfigurationSettings'

/** What the player's licence asks of the app. */
export const useLicence = () => getLicenceRules(useConfigurationSettings()?.regulatorSettings?.regulator)
