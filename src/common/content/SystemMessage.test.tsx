import { fireEvent, render, screen } from '@testing-library/react-native'
import { DISMISSED_SYSTEM_MESSAGE } from '@/base/constants'
import { deviceStore } from '@/base/storage/AppStorage'
import { setupI18n } from '@/i18n/setupI18n'
import { SystemMessage } from './SystemMessage'

const mockConfiguration = jest.fn()
jest.mock('@/core/contentful/useConfiguration', () => ({ useConfiguration: () => mockConfiguration() }))

const withMessage = (id: string) => ({
  isFetched: true,
  data: { systemMessage: { sys: { id }, title: `Message ${id}`, messageType: 'info', dismissable: true } },
})
const getClosed = () => deviceStore.getString(DISMISSED_SYSTEM_MESSAGE)

beforeAll(setupI18n)

test('a closed message stays closed, also after a failed read, until the operator publishes another', () => {
  mockConfiguration.mockReturnValue(withMessage('one'))
  const { rerender } = render(<SystemMessage />)
  fireEvent.press(screen.getByTestId('SystemMessageCloseButton'))
  expect(screen.queryByText('Message one')).toBeNull()

  mockConfiguration.mockReturnValue({ isFetched: true, data: undefined })
  rerender(<SystemMessage />)
  expect(getClosed()).toBe('"one"')

  mockConfiguration.mockReturnValue(withMessage('two'))
  rerender(<SystemMessage />)
  expect(screen.getByText('Message two')).toBeOnTheScreen()
  expect(getClosed()).toBeUndefined()
})
