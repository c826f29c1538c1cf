import { balanceLimits } from './balanceLimits'
import { depositLimits } from './depositLimits'
import { netDepositLimit } from './netDepositLimit'
import { playingBreak } from './playingBreak'
import { playingBreakBadRequestType } from './playingBreakBadRequestType'
import { responsibleGamingTest } from './responsibleGamingTest'
import { sessionLimits } from './sessionLimits'

export const responsibleGaming = {
  playingBreakListItemTitle: 'Пауза от играта',
  responsibleGamingTestListItemTitle: 'Тест за отговорна игра',
  depositLimitsListItemTitle: 'Лимити за депозит',
  caption:
    'Хазартът е позволен, но винаги играйте отговорно. {{tenantName}} с радост ще Ви помогне играта да остане забавление и никога да не губите контрол.',
  moreInfoLink: 'Още информация',
  playingBreak,
  depositLimits,
  playingBreakBadRequestType,
  balanceLimits,
  balanceLimitsListItemTitle: 'Лимит за баланс',
  sessionLimitsListItemTitle: 'Лимити за време',
  sessionLimits,
  netDepositLimitListItemTitle: 'Лимит за нетен депозит',
  netDepositLimit,
  responsibleGamingTest,
}
