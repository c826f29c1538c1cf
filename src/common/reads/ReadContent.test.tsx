import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { setupI18n } from '@/i18n/setupI18n'
import { ReadContent } from './ReadContent'

beforeAll(setupI18n)

test.each([
  ['nothing yet', undefined, false, 'Loading'],
  ['a failure', undefined, true, 'Reload'],
  ['an empty answer', [], false, 'None'],
  ['an empty answer whose refresh failed', [], true, 'None'],
  ['an answer', ['Lemon'], false, 'Lemon'],
  ['an answer whose refresh failed', ['Lemon'], true, 'Lemon'],
])('%s', (_, data: string[] | undefined, isError, text) => {
  render(
    <ReadContent read={{ data, isError, refetch: jest.fn() }} loader={<Text>Loading</Text>} empty="None">
      {names => <Text>{names.join()}</Text>}
    </ReadContent>,
  )
  expect(screen.getByText(text)).toBeOnTheScreen()
})

test('an entry that is gone is a failure, unless the screen has words for it', () => {
  const read = { data: null, isError: false, refetch: jest.fn() }
  const { rerender } = render(
    <ReadContent read={read} loader={null} failure={{ header: 'No such article' }}>
      {() => null}
    </ReadContent>,
  )
  expect(screen.getByText('No such article')).toBeOnTheScreen()
  rerender(
    <ReadContent read={read} loader={null} empty="No limit yet">
      {() => null}
    </ReadContent>,
  )
  expect(screen.getByText('No limit yet')).toBeOnTheScreen()
})
