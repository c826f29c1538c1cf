import { ELanguage } from '../../src/base/enums'
import { createLimitConfigurations, createPromotionConfigurations } from '../configuration'
import type { Handlers } from './call'

const countries = [
  ['BE', 'Belgium'],
  ['NL', 'Netherlands'],
  ['ES', 'Spain'],
  ['FR', 'France'],
  ['DE', 'Germany'],
  ['LU', 'Luxembourg'],
  ['PT', 'Portugal'],
  ['IT', 'Italy'],
  ['PL', 'Poland'],
  ['RO', 'Romania'],
] as const
const homes = { BGC: 'BE', KSA: 'NL', DGOJ: 'ES' } as const

const languageNames = new Intl.DisplayNames('en', { type: 'language' })

export const configuration: Handlers = {
  GetConfigurationSettings: ({ world }) => world.settings,
  GetLimitConfigurations: ({ world }) => createLimitConfigurations(world.settings.regulatorSettings.regulator),
  GetPromotionConfigurations: () => createPromotionConfigurations(),
  GetPlayingBreakConfigurations: () => ({
    availableDurationsInSeconds: [1, 7, 30, 90].map(days => days * 86_400),
    reasonRequired: true,
    cancelReasonRequired: true,
  }),
  GetConfigurationStartup: () => ({ isBoosterPackMissionsRedesignEnabled: true }),
  GetCountries: ({ world }) => {
    const home = homes[world.settings.regulatorSettings.regulator as keyof typeof homes]
    return countries.map(([code, name]) => ({ code, name, isCurrent: code === home }))
  },
  GetLanguages: () =>
    Object.values(ELanguage).map(language => ({ language, description: languageNames.of(language.toLowerCase())! })),
}
