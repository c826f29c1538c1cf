import { balanceLimits } from './balanceLimits'
import { depositLimits } from './depositLimits'
import { netDepositLimit } from './netDepositLimit'
import { playingBreak } from './playingBreak'
import { playingBreakBadRequestType } from './playingBreakBadRequestType'
import { responsibleGamingTest } from './responsibleGamingTest'
import { sessionLimits } from './sessionLimits'

export const responsibleGaming = {
  playingBreakListItemTitle: 'Przerwa w grze',
  responsibleGamingTestListItemTitle: 'Test odpowiedzialnej gry',
  depositLimitsListItemTitle: 'Limity wpłat',
  caption:
    'Gra jest dozwolona, ale zawsze graj odpowiedzialnie. {{tenantName}} chętnie pomoże Ci dobrze się bawić i nigdy nie stracić kontroli.',
  moreInfoLink: 'Więcej informacji',
  playingBreak,
  depositLimits,
  playingBreakBadRequestType,
  balanceLimits,
  balanceLimitsListItemTitle: 'Limit salda',
  sessionLimitsListItemTitle: 'Limity czasu',
  sessionLimits,
  netDepositLimitListItemTitle: 'Limit wpłat netto',
  netDepositLimit,
  responsibleGamingTest,
}
