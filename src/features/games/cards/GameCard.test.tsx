import { fireEvent, render, screen } from '@testing-library/react-native'
import { gameCardVariants } from '@/core/contentful/contentKinds'
import { useGameJackpotsStore } from '@/features/jackpots/useGameJackpotsStore'
import { setupI18n } from '@/i18n/setupI18n'
import { GameCard } from './GameCard'
import { getBadgeKey } from './gameCardBadges'

const mockNavigate = jest.fn()
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => true,
  useNavigation: () => ({ navigate: mockNavigate }),
}))

const game = {
  id: 7,
  name: 'Neon Koi',
  hasJackpot: true,
  activeConfiguration: { volatility: 3.5, minBet: 0, maxMultiplier: 0 },
}

beforeAll(setupI18n)
beforeEach(() => void jest.useFakeTimers())

test.each(gameCardVariants)('the %s card shows its jackpot and opens the game once, without a demo', variant => {
  useGameJackpotsStore.setState({ jackpots: { 7: { value: 1250.4, fetchedAt: Date.now(), requestedAt: 0 } } })
  mockNavigate.mockClear()
  render(<GameCard game={game} variant={variant} hideDemo />)
  fireEvent.press(screen.getByText('€1,250.40'))
  expect(mockNavigate.mock.calls).toEqual([['GameInfoFormSheet', { game, hideDemo: true }]])
})

test.each(['square', 'spotlight-square'])('the words on the picture of a %s card are heard after its name', variant => {
  useGameJackpotsStore.setState({ jackpots: { 7: { value: 1250.4, fetchedAt: Date.now(), requestedAt: 0 } } })
  render(<GameCard game={game} variant={variant} />)
  expect(screen.getByLabelText('Neon Koi, €1,250.40, Jackpot')).toBeOnTheScreen()
})

test.each([
  ['detailed-square-large', ['Volatility: ', 'Min. bet: €0.00']],
  ['detailed-square-small', ['Min. bet: €0.00']],
])('the %s card tells the facts %j', (variant, facts) => {
  render(<GameCard game={game} variant={variant} />)
  expect(screen.getAllByText(/:/).map(({ props }) => props.children)).toEqual(facts)
  screen.rerender(<GameCard game={{ ...game, activeConfiguration: undefined }} variant={variant} />)
  expect(screen.queryByText(/:/)).toBeNull()
})

test('the stars of a game are heard', () => {
  render(<GameCard game={game} variant="detailed-square-large" />)
  expect(screen.getByLabelText('Volatility: 4/5')).toBeOnTheScreen()
})

test.each([
  [{ isExclusive: true, isNew: true }, 'games.exclusiveLabel'],
  [{ isNew: true, isFeatured: true }, 'games.newLabel'],
  [{ isFeatured: true, hasJackpot: true }, 'games.featuredLabel', 'games.hotLabel'],
  [{ hasJackpot: true, isLive: true }, 'games.jackpotLabel'],
  [{ isLive: true }, 'games.liveLabel'],
  [{}, undefined],
])('the badge of a game with %j says %s', (flags, key, pellizoKey = key) => {
  expect(getBadgeKey({ id: 1, ...flags }, 'VelmoraNL')).toBe(key)
  expect(getBadgeKey({ id: 1, ...flags }, 'Pellizo')).toBe(pellizoKey)
})
