import { hasRequiredRank } from '@/common/loyalty/loyaltyRanks'
import type { FenrookTournamentUserStatus, FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import type { MultiplierTournamentUserStatus, MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import type { ELoyaltyRank } from '../src/base/enums'
import { addCash } from './addCash'
import type { Player } from './players'
import { getOwnRows } from './tournamentRankings'
import { gifts, openToAll } from './tournaments'

/** Tickets in hand, entries that wait to be played, and those that count on the leaderboard. */
type Entries = { tickets: number; waiting: number; played: number }
const entriesOf = new WeakMap<Player, Map<number, Entries>>()

/** What a player has bought and played in a Fenrook tournament; a test changes it directly. */
export function getEntries(player: Player, id: number): Entries {
  const all = entriesOf.get(player) ?? new Map<number, Entries>()
  entriesOf.set(player, all)
  const entries = all.get(id) ?? { tickets: gifts[id] ?? 0, waiting: 0, played: 0 }
  all.set(id, entries)
  return entries
}

const isOpen = ({ start, end }: { start: number; end: number }) => start * 1000 <= Date.now() && Date.now() < end * 1000
const hasRank = ({ balance }: Player, rank: ELoyaltyRank) => hasRequiredRank(balance.loyaltyRank ?? 'Standard', rank)

function getReasons({ startup }: Player) {
  if (startup.allowedGames?.isAllowedToPlay === false) return ['NotAllowedToPlay']
  return startup.allowedToReceivePromotions?.isFrozen ? ['PromotionsFrozen'] : []
}

export function getMultiplierStatus(
  player: Player,
  tournament: MultiplierTournamentV2,
): MultiplierTournamentUserStatus {
  const { id, multiplierTournamentLoyaltySettings } = tournament
  const { minimumLoyaltyRank = 'Standard' } = multiplierTournamentLoyaltySettings ?? {}
  const reasons = [...getReasons(player), ...(hasRank(player, minimumLoyaltyRank) ? [] : ['BelowMinimumLoyaltyRank'])]
  const isIn = player.tournaments.has(id)

  function getRegistrationStatus() {
    if (!isOpen(tournament)) return 'CanNotRegister'
    if (isIn) return 'ActiveRegistration'
    if (reasons.length) return 'PlayerDoesNotMeetRequirements'
    return openToAll.includes(id) ? 'NoRegistrationNeeded' : 'CanRegister'
  }
  return {
    registrationStatus: getRegistrationStatus(),
    eligibility: { isEligible: !reasons.length, reasons },
    ...(isIn && { myRank: getOwnRows(tournament, player, 1)[0]?.position }),
    totalNumberOfPlayers: tournament.totalNumberOfPlayers,
  }
}

export function getFenrookStatus(player: Player, tournament: FenrookTournamentV2): FenrookTournamentUserStatus {
  const { id, maxRebuys = 0 } = tournament
  const { tickets, waiting, played } = getEntries(player, id)
  const reBuysLeft = Math.max(0, maxRebuys + 1 - Math.max(1, waiting + played))
  const status = {
    numberOfTicketsLeft: tickets,
    reBuysLeft,
    rankEntries: getOwnRows(tournament, player, played),
  }
  if (!isOpen(tournament)) return { ...status, registrationStatus: 'CanNotRegister', allowedActionStatus: 'None' }
  if (waiting) return { ...status, registrationStatus: 'ActiveRegistration', allowedActionStatus: 'Play' }
  if (played && !reBuysLeft) return { ...status, registrationStatus: 'CanNotRegister', allowedActionStatus: 'None' }

  const { policy, price } = getStake(player, tournament)
  const rank = tournament.additionalRequirement?.match(/Requirement(\w+)$/)?.[1] as ELoyaltyRank | undefined
  const isMissing = (rank && !hasRank(player, rank)) || (policy === 'REQUIRED' && !tickets)
  // If a ticket can pay for the entry, the back end reports no lack of money: the app itself says what is missing.
  const isPoor = policy === 'NONE' && player.balance.totalCash < price
  return {
    ...status,
    registrationStatus: isMissing ? 'PlayerDoesNotMeetRequirements' : isPoor ? 'NotEnoughBalance' : 'CanRegister',
    allowedActionStatus: played ? 'Rebuy' : isMissing ? 'None' : 'BuyIn',
  }
}

function getStake(player: Player, { id, buyInPrice, rebuyPrice = 0, ticketRequirement }: FenrookTournamentV2) {
  const { buyInTicketPolicy, reBuyTicketPolicy } = ticketRequirement ?? {}
  return getEntries(player, id).played
    ? { policy: reBuyTicketPolicy ?? 'NONE', price: rebuyPrice }
    : { policy: buyInTicketPolicy ?? 'NONE', price: buyInPrice }
}

/** Takes money and ticket for an entry; it tells whether the player had them. */
export function buyEntry(player: Player, tournament: FenrookTournamentV2) {
  const entries = getEntries(player, tournament.id)
  const { policy, price } = getStake(player, tournament)
  const usesTicket = policy !== 'NONE' && entries.tickets > 0
  const cost = usesTicket && policy === 'REPLACES_BUY_IN' ? 0 : price
  if (player.balance.totalCash < cost || (policy === 'REQUIRED' && !usesTicket)) return false
  if (cost > 0) addCash(player, -cost, { type: 'TournamentRegister', gameName: tournament.gameName })
  if (usesTicket) entries.tickets--
  entries.waiting++
  return true
}
