import { fireEvent, render, screen } from '@testing-library/react-native'
import { setupI18n } from '@/i18n/setupI18n'
import { WinCard } from './WinCard'

const mockNavigate = jest.fn()
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }))

beforeAll(setupI18n)

test('a win leads to its game as long as there is one', () => {
  const game = { id: 7, name: 'Neon Koi' }
  const win = { gameId: 7, amount: 50, stake: 1, timestamp: 1_764_543_600, username: 'sam' }
  render(<WinCard win={{ ...win, game }} />)
  fireEvent.press(screen.getByRole('button'))
  expect(mockNavigate.mock.calls).toEqual([['GameInfoFormSheet', { game }]])
  screen.rerender(<WinCard win={win} />)
  expect(screen.getByText('€50.00')).toBeOnTheScreen()
  expect(screen.queryByRole('button')).toBeNull()
})
