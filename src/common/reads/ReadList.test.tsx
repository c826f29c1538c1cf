import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text, View } from 'react-native'
import { inCache } from '@/store/inCache'
import { ReadList } from './ReadList'

const HEIGHT = 200
/** Android moves the list as far as the library moves this view. */
const getMove = () =>
  screen.UNSAFE_getAllByType(View).find(({ props }) => props.style?.height === 0 && 'top' in props.style)!.props.style
    .top - 1_000_000

const draw = (first: number) => (
  <ReadList
    testID="list"
    read={{ data: Array.from({ length: 30 }, (_, index) => first + index), isError: false, refetch: jest.fn() }}
    getId={entry => entry}
    renderItem={entry => <Text>{entry}</Text>}
    empty=""
  />
)

test.each([
  { place: 'at its top', y: 0, move: 0 },
  { place: 'further down', y: 5 * HEIGHT, move: 2 * HEIGHT },
])('a list that stands $place moves by $move when two entries come in above', async ({ y, move }) => {
  jest.useFakeTimers()
  render(draw(0), { wrapper: inCache() })
  await act(async () => jest.runOnlyPendingTimers())
  const nativeEvent = { contentOffset: { x: 0, y }, contentSize: {}, layoutMeasurement: {} }
  fireEvent(screen.getByTestId('list'), 'scroll', { nativeEvent })
  await act(async () => jest.advanceTimersByTime(500))
  screen.rerender(draw(-2))
  await act(async () => jest.advanceTimersByTime(500))
  expect(getMove()).toBe(move)
})
