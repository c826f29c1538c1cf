/*
 * Gathers the English texts for responsible gaming into one object, adding the list item titles
 * and the introduction to seven imported sections. Each section keeps its own subtree, so equal
 * keys such as limitTitle in depositLimits and netDepositLimit do not collide.
 */
import { balanceLimits } from './balanceLimits'
import { depositLimits } from './depositLimits'
import { netDepositLimit } from './netDepositLimit'
import { playingBreak } from './playingBreak'
import { playingBreakBadRequestType } from './playingBreakBadRequestType'
import { responsibleGamingTest } from './responsibleGamingTest'
import { sessionLimits } from './sessionLimits'

/**
 * Shorthand properties make the imported name the lookup key, so depositLimits.limitTitle is
 * reached through that exact name and renaming an import changes the path. The const assertion
 * makes these properties readonly for the compiler but does not freeze the object at run time, and
 * the imported sections keep the types they were declared with. In caption, {{tenantName}} opens a
 * sentence, so its value should read well there.
 */
export const responsibleGaming = {
  playingBreakListItemTitle: 'Playing break',
  responsibleGamingTestListItemTitle: 'Responsible gaming test',
  depositLimitsListItemTitle: 'Deposit limits',
  caption:
    'Gambling is allowed, but always do it responsibly. {{tenantName}} is happy to help you keep it fun and never lose control.',
  moreInfoLink: 'More information',
  playingBreak,
  depositLimits,
  playingBreakBadRequestType,
  balanceLimits,
  balanceLimitsListItemTitle: 'Balance limit',
  sessionLimitsListItemTitle: 'Time limits',
  sessionLimits,
  netDepositLimitListItemTitle: 'Net deposit limit',
  netDepositLimit,
  responsibleGamingTest,
} as const
