import type { ERegulator } from '@/store/enums'

export const PROMOTIONS_ROUTE = 'PromotionsFormSheet'
export const DEPOSIT_LIMIT_ROUTE = 'DepositLimitOnboardingFormSheet'
export const DEPOSIT_MONEY_ROUTE = 'DepositMoneyOnboardingFormSheet'
export const DEPOSIT_METHOD_ROUTE = 'DepositMethodOnboardingFormSheet'

/** How long a sheet waits for what lies beneath it to settle. */
export const OPEN_TIMEOUT = 1000

type FlowRoute = typeof PROMOTIONS_ROUTE | typeof DEPOSIT_LIMIT_ROUTE | typeof DEPOSIT_MONEY_ROUTE
export type OnboardingPlayer = {
  regulator?: ERegulator
  isAllowedToPlay?: boolean
  isAllowedToReceivePromotions?: boolean
}

/** The sheets that a new player walks through, by the rules of the licence. */
export function getOnboardingFlow({ regulator, isAllowedToPlay, isAllowedToReceivePromotions }: OnboardingPlayer) {
  const flow: FlowRoute[] = []
  if (regulator === 'KSA' && isAllowedToReceivePromotions) flow.push(PROMOTIONS_ROUTE)
  // Belgian players set a limit before their first deposit.
  if (regulator === 'BGC') flow.push(DEPOSIT_LIMIT_ROUTE)
  if (isAllowedToPlay !== false && (regulator === 'BGC' || regulator === 'DGOJ' || regulator === 'KSA')) {
    flow.push(DEPOSIT_MONEY_ROUTE)
  }
  return flow
}

/** The first sheet with what it needs to lead on; the promotions don't count as a step. */
export function getFirstOnboardingSheet(player: OnboardingPlayer) {
  const flow = getOnboardingFlow(player)
  const [name, nextRoute] = flow
  if (!name) return undefined
  const totalSteps = flow.filter(route => route !== PROMOTIONS_ROUTE).length
  return { name, params: name === PROMOTIONS_ROUTE ? { nextRoute, totalSteps } : { step: 1, totalSteps, nextRoute } }
}
