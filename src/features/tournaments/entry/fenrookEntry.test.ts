import type { FenrookTournamentUserStatus, FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import { getFenrookStep, getTicketAvailability } from './fenrookEntry'

type Situation = Parameters<typeof getFenrookStep>[0] & { buyIn?: Partial<FenrookTournamentV2> }

const ticketInstead = { buyInTicketPolicy: 'REPLACES_BUY_IN' } as const
const ticketBeside = { buyInTicketPolicy: 'REQUIRED' } as const
const free: FenrookTournamentUserStatus = { registrationStatus: 'CanRegister' }
const withTicket: FenrookTournamentUserStatus = { ...free, numberOfTicketsLeft: 1 }
const unfit: FenrookTournamentUserStatus = { registrationStatus: 'PlayerDoesNotMeetRequirements' }
const again: FenrookTournamentUserStatus = { ...free, allowedActionStatus: 'Rebuy' }

test.each<[name: string, situation: Situation, step: string | undefined]>([
  ['may not play', { isAllowedToPlay: false, isAllowedToReceivePromotions: false }, 'refusePlay'],
  ['gets no promotions', { isAllowedToReceivePromotions: false, status: free }, 'refusePromotions'],
  ['has an entry to play', { status: { ...free, allowedActionStatus: 'Play' } }, 'play'],
  ['needs no registration', { status: { registrationStatus: 'NoRegistrationNeeded' } }, 'play'],
  ['has no known status', {}, 'refuseStatus'],
  ['comes too late', { status: { registrationStatus: 'CanNotRegister' } }, 'refuseStatus'],
  ['has a status of a later version', { status: { registrationStatus: 'Waiting' as never } }, undefined],

  ['pays money alone', { status: free, balance: 5 }, 'confirmCash'],
  ['lacks a cent of it', { status: free, balance: 4.99 }, 'offerDeposit'],
  [
    'has money that the back end does not take',
    { status: { registrationStatus: 'NotEnoughBalance' }, balance: 5 },
    'offerDeposit',
  ],
  [
    'has a ticket that pays',
    { status: withTicket, balance: 0, buyIn: { ticketRequirement: ticketInstead } },
    'confirmTicket',
  ],
  ['pays without a ticket', { status: free, balance: 5, buyIn: { ticketRequirement: ticketInstead } }, 'confirmCash'],
  [
    'lacks a cent',
    { status: free, balance: 4.99, buyIn: { ticketRequirement: ticketInstead } },
    'offerDepositOrTicket',
  ],
  ['has an unknown balance', { status: free, buyIn: { ticketRequirement: ticketInstead } }, 'confirmCash'],
  [
    'has no ticket where nothing else pays',
    { status: free, balance: 5, buyIn: { buyInPrice: 0, ticketRequirement: ticketInstead } },
    'askForTicket',
  ],
  [
    'has money but no ticket',
    { status: free, balance: 50, buyIn: { ticketRequirement: ticketBeside } },
    'askForTicket',
  ],
  [
    'has ticket and money',
    { status: withTicket, balance: 5, buyIn: { ticketRequirement: ticketBeside } },
    'confirmTicketAndCash',
  ],
  [
    'has only the ticket',
    { status: withTicket, balance: 4.99, buyIn: { ticketRequirement: ticketBeside } },
    'offerDepositBesideTicket',
  ],
  [
    'has the ticket that is all it takes',
    { status: withTicket, balance: 0, buyIn: { buyInPrice: 0, ticketRequirement: ticketBeside } },
    'confirmTicket',
  ],

  [
    'lacks nothing but a ticket',
    { status: unfit, balance: 50, buyIn: { ticketRequirement: ticketBeside } },
    'askForTicket',
  ],
  ['is unfit where no ticket is asked', { status: unfit }, 'showRequirements'],
  [
    'lacks a rank too',
    {
      status: unfit,
      buyIn: {
        ticketRequirement: ticketBeside,
        additionalRequirement: 'ParticipationMinimumLoyaltyRequirementGold',
      },
    },
    'showRequirements',
  ],
  [
    'lacks something else too',
    { status: unfit, buyIn: { ticketRequirement: ticketBeside, additionalRequirementOther: 'a red hat' } },
    'showRequirements',
  ],

  [
    'rebuys for money, though the first entry took a ticket',
    { status: again, buyIn: { ticketRequirement: ticketBeside } },
    'confirmCash',
  ],
  [
    'has money for the first price, not for the next',
    {
      status: again,
      balance: 5,
      buyIn: { rebuyPrice: 8, ticketRequirement: { reBuyTicketPolicy: 'REPLACES_BUY_IN' } },
    },
    'offerDepositOrTicket',
  ],
])('a player who %s', (_name, { buyIn, ...player }, step) => {
  const tournament = { buyInPrice: 5, additionalRequirement: 'Unknown', ...buyIn } as FenrookTournamentV2
  expect(getFenrookStep(player, getTicketAvailability(tournament, player.status))).toBe(step)
})
