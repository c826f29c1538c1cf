import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Button } from './atoms/Button'
import { Link } from './components/Link'
import { isAnsweringPress, PressShield } from './PressShield'

const isUp = () => screen.queryByTestId('press-shield') !== null
type Look = { title: string; loading: boolean }

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  act(() => jest.runAllTimers())
  jest.useRealTimers()
})

test.each<{ button: string; looks: Look[]; isShielded: boolean }>([
  {
    button: 'was pressed and now does something else',
    looks: [
      { title: 'Withdraw', loading: false },
      { title: 'Withdraw', loading: true },
      { title: 'Continue', loading: false },
    ],
    isShielded: true,
  },
  {
    button: 'only waited for what it reads',
    looks: [
      { title: 'Deposit', loading: true },
      { title: 'Quick deposit', loading: false },
    ],
    isShielded: false,
  },
])('whether a button that $button keeps presses away: $isShielded', ({ looks, isShielded }) => {
  const draw = (look: Look) => (
    <>
      <Button {...look} />
      <PressShield />
    </>
  )
  const { rerender } = render(draw(looks[0]!))
  for (const look of looks.slice(1)) rerender(draw(look))
  expect(isUp()).toBe(isShielded)
})

test('what a link opens at once was expected by who pressed it', () => {
  const open = jest.fn(isAnsweringPress)
  render(
    <Link typeStyle="subtitle1" onPress={open}>
      Close account
    </Link>,
  )
  fireEvent.press(screen.getByText('Close account'))
  expect(open).toHaveReturnedWith(true)
  jest.advanceTimersByTime(100)
  expect(isAnsweringPress()).toBe(false)
})
