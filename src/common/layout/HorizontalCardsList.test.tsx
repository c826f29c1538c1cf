import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ScrollView, Text } from 'react-native'
import { HorizontalCardsList } from './HorizontalCardsList'

const CARD_WIDTH = 390

test('a card in sight is drawn however fast the row moves', () => {
  jest.useFakeTimers()
  const data = Array.from({ length: 50 }, (_, index) => `card ${index}`)
  render(<HorizontalCardsList data={data} renderItem={({ item }) => <Text>{item}</Text>} />)
  act(() => jest.runOnlyPendingTimers())
  for (let index = 1; index <= 10; index++) {
    act(() => jest.advanceTimersByTime(10))
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { x: index * CARD_WIDTH, y: 0 } },
    })
  }
  expect(screen.getByText('card 10')).toBeOnTheScreen()
})
