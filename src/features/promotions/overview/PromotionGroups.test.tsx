import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { PromotionGroups } from './PromotionGroups'

const refetch = jest.fn(async () => {})
const toRead = (data?: string[], isError = false) => ({ data, isError, refetch })
const getWords = () => screen.getAllByText(/./).map(({ children }) => children.join(''))

function open(running: ReturnType<typeof toRead>, waiting: ReturnType<typeof toRead>) {
  render(
    <PromotionGroups
      groups={[
        { title: 'Running', reads: [running] },
        { title: 'Waiting', reads: [waiting] },
      ]}
      renderCard={name => <Text key={name}>{name}</Text>}
      empty={{ title: 'None' }}
      failure={{ header: 'Failed' }}
    />,
  )
}

test.each([
  {
    case: 'both are there',
    running: toRead(['Moon']),
    waiting: toRead(['Sun']),
    words: ['Running', 'Moon', 'Waiting', 'Sun'],
  },
  { case: 'one is empty', running: toRead([]), waiting: toRead(['Sun']), words: ['Waiting', 'Sun'] },
  { case: 'both are empty', running: toRead([]), waiting: toRead([]), words: ['None'] },
  {
    case: 'one failed',
    running: toRead(['Moon']),
    waiting: toRead(undefined, true),
    words: ['Running', 'Moon', 'Waiting', 'Failed', 'Reload'],
  },
  {
    case: 'the first one failed',
    running: toRead(undefined, true),
    waiting: toRead(['Sun']),
    words: ['Running', 'Failed', 'Reload', 'Waiting', 'Sun'],
  },
  {
    case: 'both failed',
    running: toRead(undefined, true),
    waiting: toRead(undefined, true),
    words: ['Failed', 'Reload'],
  },
  {
    case: 'one failed and the other is empty',
    running: toRead([]),
    waiting: toRead(undefined, true),
    words: ['Waiting', 'Failed', 'Reload'],
  },
  { case: 'a refresh failed', running: toRead(['Moon'], true), waiting: toRead([]), words: ['Running', 'Moon'] },
])('when $case, the player reads $words', ({ running, waiting, words }) => {
  open(running, waiting)
  expect(getWords()).toEqual(words)
})

test('a reload reads only what failed', async () => {
  const read = toRead(undefined, true)
  const retry = jest.fn(async () => {})
  open({ ...read, refetch: retry }, toRead(['Sun']))
  await act(async () => fireEvent.press(screen.getByText('Reload')))
  expect(retry).toHaveBeenCalledTimes(1)
  expect(refetch).not.toHaveBeenCalled()
})
