import type { UnixSeconds } from '@/store/records/common'
import { addCash } from '../addCash'
import type { Player } from '../players'
import { createSportsbook } from '../sports'

/** One outcome on a bet slip, as the widget sends it. */
type Selection = { id: number; name: string; market: string; event: string; price: number }
type Bet = { placedAt: UnixSeconds; stake: number; price: number; state: 'Open' | 'Won' | 'Lost'; bets: Selection[] }

const HIGHEST_STAKE = 250
const HIGHEST_WIN = 25_000

const DAY = 86_400
const now = () => Math.floor(Date.now() / 1000)

/** What a player who has been here before bet in the last days. */
function createPast({ startup }: Player): Bet[] {
  const result = (event: string, name: string, price: number) => ({ id: 0, name, market: 'Match result', event, price })
  const rovers = result('Northport Rovers vs Seagate', 'Northport Rovers', 1.85)
  if (!startup.lastLogoutTime) return []
  return [
    { placedAt: now() - 2 * DAY, stake: 5, price: 1.85, state: 'Won', bets: [rovers] },
    {
      placedAt: now() - 6 * DAY,
      stake: 2,
      price: 7.2,
      state: 'Lost',
      bets: [result('Corrin vs Elmspire', 'Draw', 4), result('Lake City vs Redstone', 'Lake City', 1.8)],
    },
  ]
}

/** Newest first. */
const betsOf = new WeakMap<Player, Bet[]>()
export const listBets = (player: Player) => betsOf.get(player) ?? createPast(player)

/** Takes the stake and the bet, or says why not. */
export function placeBet(player: Player, stake: number, bets: Selection[]): Bet | { reason: string } {
  const { odds, betCards } = createSportsbook()
  const isOffered = ({ id, price }: Selection) =>
    odds.some(odd => odd.id === id && odd.price === price) ||
    betCards.some(({ odds: [odd], boostInfo }) => odd!.selectionId === id && boostInfo.price === price)
  const price = bets.reduce((total, bet) => total * bet.price, 1)

  if (!player.startup.allowedSports?.isAllowedToPlay) return { reason: 'You are not allowed to bet at the moment.' }
  if (!bets.length || !bets.every(isOffered)) return { reason: 'The odds have changed. Please check your bet slip.' }
  if (!(stake >= 0.1)) return { reason: 'The lowest stake is €0.10.' }
  if (stake > player.balance.totalCash) return { reason: 'Your balance is too low for this bet.' }
  if (stake > HIGHEST_STAKE || stake * price > HIGHEST_WIN)
    return { reason: `The highest stake for this bet is €${Math.min(HIGHEST_STAKE, Math.floor(HIGHEST_WIN / price))}.` }

  addCash(player, -stake, { type: 'Bet', gameName: bets.length === 1 ? bets[0]!.event : `${bets.length} matches` })
  const bet: Bet = { placedAt: now(), stake, price, state: 'Open', bets }
  betsOf.set(player, [bet, ...listBets(player)])
  return bet
}
