import { balanceLimits } from './balanceLimits'
import { depositLimits } from './depositLimits'
import { netDepositLimit } from './netDepositLimit'
import { playingBreak } from './playingBreak'
import { playingBreakBadRequestType } from './playingBreakBadRequestType'
import { responsibleGamingTest } from './responsibleGamingTest'
import { sessionLimits } from './sessionLimits'

export const responsibleGaming = {
  playingBreakListItemTitle: 'Pausa y autoexclusión',
  responsibleGamingTestListItemTitle: 'Test de juego responsable',
  depositLimitsListItemTitle: 'Límites de depósito',
  caption:
    'Puedes jugar, pero hazlo siempre con responsabilidad. {{tenantName}} te ayuda a que el juego siga siendo una diversión y a no perder nunca el control.',
  moreInfoLink: 'Más información',
  playingBreak,
  depositLimits,
  playingBreakBadRequestType,
  balanceLimits,
  balanceLimitsListItemTitle: 'Límite de saldo',
  sessionLimitsListItemTitle: 'Límites de tiempo',
  sessionLimits,
  netDepositLimitListItemTitle: 'Límite de depósito neto',
  netDepositLimit,
  responsibleGamingTest,
}
