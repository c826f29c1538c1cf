import { balanceLimits } from './balanceLimits'
import { depositLimits } from './depositLimits'
import { netDepositLimit } from './netDepositLimit'
import { playingBreak } from './playingBreak'
import { playingBreakBadRequestType } from './playingBreakBadRequestType'
import { responsibleGamingTest } from './responsibleGamingTest'
import { sessionLimits } from './sessionLimits'

export const responsibleGaming = {
  playingBreakListItemTitle: 'Spilpause',
  responsibleGamingTestListItemTitle: 'Test af spillevaner',
  depositLimitsListItemTitle: 'Indbetalingsgrænser',
  caption:
    'Spil er tilladt, men spil altid ansvarligt. {{tenantName}} hjælper dig gerne med at holde det sjovt og aldrig miste kontrollen.',
  moreInfoLink: 'Flere oplysninger',
  playingBreak,
  depositLimits,
  playingBreakBadRequestType,
  balanceLimits,
  balanceLimitsListItemTitle: 'Saldogrænse',
  sessionLimitsListItemTitle: 'Tidsgrænser',
  sessionLimits,
  netDepositLimitListItemTitle: 'Nettoindbetalingsgrænse',
  netDepositLimit,
  responsibleGamingTest,
}
