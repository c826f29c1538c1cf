import { balanceLimits } from './balanceLimits'
import { depositLimits } from './depositLimits'
import { netDepositLimit } from './netDepositLimit'
import { playingBreak } from './playingBreak'
import { playingBreakBadRequestType } from './playingBreakBadRequestType'
import { responsibleGamingTest } from './responsibleGamingTest'
import { sessionLimits } from './sessionLimits'

export const responsibleGaming = {
  playingBreakListItemTitle: 'Перерыв в игре',
  responsibleGamingTestListItemTitle: 'Тест на ответственную игру',
  depositLimitsListItemTitle: 'Лимиты депозита',
  caption:
    'Азартные игры разрешены, но всегда играйте ответственно. {{tenantName}} поможет вам получать удовольствие и не терять контроль.',
  moreInfoLink: 'Подробнее',
  playingBreak,
  depositLimits,
  playingBreakBadRequestType,
  balanceLimits,
  balanceLimitsListItemTitle: 'Лимит баланса',
  sessionLimitsListItemTitle: 'Лимиты времени',
  sessionLimits,
  netDepositLimitListItemTitle: 'Лимит чистого депозита',
  netDepositLimit,
  responsibleGamingTest,
} as const
