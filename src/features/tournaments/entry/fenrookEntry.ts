import type { FenrookTournamentUserStatus, FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import { isTicketOnlyStake } from '../stake'

/** What the next entry costs the player and what stands in its way. A player who is in buys a further entry. */
export function getTicketAvailability(tournament: FenrookTournamentV2, status: FenrookTournamentUserStatus = {}) {
  const { ticketRequirement, additionalRequirement, additionalRequirementOther } = tournament
  const { registrationStatus, allowedActionStatus } = status
  const isRegistered = allowedActionStatus === 'Play' || allowedActionStatus === 'Rebuy'
  const { buyInTicketPolicy, reBuyTicketPolicy } = ticketRequirement ?? {}
  const policy = (isRegistered ? reBuyTicketPolicy : buyInTicketPolicy) ?? 'NONE'

  const isBelowRequirements = registrationStatus === 'PlayerDoesNotMeetRequirements'
  // With no other requirement, what the player lacks can only be a ticket.
  const isTicketGate =
    isBelowRequirements && policy !== 'NONE' && additionalRequirement === 'Unknown' && !additionalRequirementOther
  return {
    isRegistered,
    policy,
    price: isRegistered ? tournament.rebuyPrice : tournament.buyInPrice,
    isTicketGate,
    isRegistrationFlow: registrationStatus === 'CanRegister' || isTicketGate,
    isRequirementsGate: isBelowRequirements && !isTicketGate,
  }
}

export type TicketAvailability = ReturnType<typeof getTicketAvailability>

type Player = {
  isAllowedToPlay?: boolean
  isAllowedToReceivePromotions?: boolean
  status?: FenrookTournamentUserStatus
  /** In euro, without bonus money; while it is unknown the back end alone decides. */
  balance?: number
}

/** What a press on the button of a Fenrook tournament leads to. */
export function getFenrookStep(player: Player, availability: TicketAvailability) {
  if (player.isAllowedToPlay === false) return 'refusePlay'
  if (player.isAllowedToReceivePromotions === false) return 'refusePromotions'
  const { allowedActionStatus, registrationStatus = 'FailedToRetrieveStatus' } = player.status ?? {}
  if (allowedActionStatus === 'Play') return 'play'

  switch (registrationStatus) {
    case 'ActiveRegistration':
    case 'NoRegistrationNeeded':
      return 'play'
    case 'CanRegister':
      return getEntryStep(player, availability)
    case 'PlayerDoesNotMeetRequirements':
      return availability.isTicketGate ? getEntryStep(player, availability) : 'showRequirements'
    case 'NotEnoughBalance':
      return getEntryStep({ ...player, balance: -Infinity }, availability)
    case 'CanNotRegister':
    case 'FailedToRetrieveStatus':
    case 'NotLoggedIn':
      return 'refuseStatus'
  }
}

/** How the next entry is paid for, or what the player lacks for it. */
export function getEntryStep({ status, balance = Infinity }: Player, { price, policy }: TicketAvailability) {
  const hasTicket = (status?.numberOfTicketsLeft ?? 0) > 0
  const isTicketOnly = isTicketOnlyStake(price, policy)
  const canPay = balance >= (price ?? 0)

  switch (policy) {
    case 'REPLACES_BUY_IN':
      if (hasTicket) return 'confirmTicket'
      if (isTicketOnly) return 'askForTicket'
      return canPay ? 'confirmCash' : 'offerDepositOrTicket'
    case 'REQUIRED':
      if (!hasTicket) return 'askForTicket'
      if (!canPay) return 'offerDepositBesideTicket'
      return isTicketOnly ? 'confirmTicket' : 'confirmTicketAndCash'
    default:
      return canPay ? 'confirmCash' : 'offerDeposit'
  }
}

export type FenrookStep = NonNullable<ReturnType<typeof getFenrookStep>>
