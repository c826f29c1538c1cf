import { balanceLimits } from './balanceLimits'
import { depositLimits } from './depositLimits'
import { netDepositLimit } from './netDepositLimit'
import { playingBreak } from './playingBreak'
import { playingBreakBadRequestType } from './playingBreakBadRequestType'
import { responsibleGamingTest } from './responsibleGamingTest'
import { sessionLimits } from './sessionLimits'

export const responsibleGaming = {
  playingBreakListItemTitle: 'Speelpauze',
  responsibleGamingTestListItemTitle: 'Test verantwoord spelen',
  depositLimitsListItemTitle: 'Stortingslimieten',
  caption:
    'Gokken mag, maar doe het altijd verantwoord. {{tenantName}} helpt je graag om het leuk te houden en nooit de controle te verliezen.',
  moreInfoLink: 'Meer informatie',
  playingBreak,
  depositLimits,
  playingBreakBadRequestType,
  balanceLimits,
  balanceLimitsListItemTitle: 'Saldolimiet',
  sessionLimitsListItemTitle: 'Tijdslimieten',
  sessionLimits,
  netDepositLimitListItemTitle: 'Nettostortingslimiet',
  netDepositLimit,
  responsibleGamingTest,
}
