import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { setupI18n } from '@/i18n/setupI18n'
import { ReadContent } from './ReadContent'

beforeAll(setupI18n)

test.each([
  ['nothing yet', undefined, false, 'Loading'],
  ['a failure', undefined, true, /Reload|Opnieuw/],
  ['an empty answer', [], false, 'None'],
  ['an answer', ['Lemon'], false, 'Lemon'],
  ['an answer whose refresh failed', ['Lemon'], true, 'Lemon'],
])('%s', (_, data: string[] | undefined, isError, text) => {
  render(
    <ReadContent read={{ data, isError, refetch: jest.fn() }} loader={<Text>Loading</Text>} empty={<Text>None</Text>}>
      {names => <Text>{names.join()}</Text>}
    </ReadContent>,
  )
  expect(screen.getByText(text)).toBeOnTheScreen()
})
