import { balanceLimits } from './balanceLimits'
import { depositLimits } from './depositLimits'
import { netDepositLimit } from './netDepositLimit'
import { playingBreak } from './playingBreak'
import { playingBreakBadRequestType } from './playingBreakBadRequestType'
import { responsibleGamingTest } from './responsibleGamingTest'
import { sessionLimits } from './sessionLimits'

export const responsibleGaming = {
  playingBreakListItemTitle: 'Pausa dal gioco',
  responsibleGamingTestListItemTitle: 'Test sul gioco responsabile',
  depositLimitsListItemTitle: 'Limiti di deposito',
  caption:
    'Giocare è consentito, ma fallo sempre in modo responsabile. {{tenantName}} ti aiuta a divertirti senza perdere il controllo.',
  moreInfoLink: 'Maggiori informazioni',
  playingBreak,
  depositLimits,
  playingBreakBadRequestType,
  balanceLimits,
  balanceLimitsListItemTitle: 'Limite di saldo',
  sessionLimitsListItemTitle: 'Limiti di tempo',
  sessionLimits,
  netDepositLimitListItemTitle: 'Limite di deposito netto',
  netDepositLimit,
  responsibleGamingTest,
}
