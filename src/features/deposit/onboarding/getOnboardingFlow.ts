import type { ERegulator } from '@/base/enums'
import { getAllowedOffers } from '@/core/prompts/useAllowedOffers'
import { getLicenceRules } from '@/core/settings/licenceRules'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import type { DepositMoneyOverview } from '@/store/operations/deposits'

export const PROMOTIONS_ROUTE = 'PromotionsFormSheet'
export const DEPOSIT_LIMIT_ROUTE = 'DepositLimitOnboardingFormSheet'
export const DEPOSIT_MONEY_ROUTE = 'DepositMoneyOnboardingFormSheet'
/** Opened from the deposit's sheet. @public */
export const DEPOSIT_METHOD_ROUTE = 'DepositMethodOnboardingFormSheet'

/** How long a sheet waits for what lies beneath it to settle. */
export const OPEN_TIMEOUT = 1000

export type OnboardingPlayer = {
  regulator?: ERegulator
  isAllowedToPlay?: boolean
  isAllowedToReceivePromotions?: boolean
}

/** Whether a player may be asked for a first deposit. */
export const canAskForDeposit = (startup: AuthenticatedStartup = {}, overview?: DepositMoneyOverview) =>
  !startup.hasDeposited && getAllowedOffers(startup, overview).deposits

const routes = { promotions: PROMOTIONS_ROUTE, limit: DEPOSIT_LIMIT_ROUTE, deposit: DEPOSIT_MONEY_ROUTE } as const

/** The sheets that a new player walks through, by the rules of the licence and without those closed to the player. */
export function getOnboardingFlow(
  { regulator, isAllowedToPlay, isAllowedToReceivePromotions }: OnboardingPlayer,
  startup?: AuthenticatedStartup,
) {
  const isOpen = {
    promotions: !!isAllowedToReceivePromotions,
    limit: true,
    deposit: isAllowedToPlay !== false && canAskForDeposit(startup),
  }
  return getLicenceRules(regulator)
    .onboarding.filter(step => isOpen[step])
    .map(step => routes[step])
}

/** The first sheet with what it needs to lead on; the promotions don't count as a step. */
export function getFirstOnboardingSheet(player: OnboardingPlayer, startup?: AuthenticatedStartup) {
  const flow = getOnboardingFlow(player, startup)
  const [name, nextRoute] = flow
  if (!name) return undefined
  const totalSteps = flow.filter(route => route !== PROMOTIONS_ROUTE).length
  return { name, params: name === PROMOTIONS_ROUTE ? { nextRoute, totalSteps } : { step: 1, totalSteps, nextRoute } }
}
