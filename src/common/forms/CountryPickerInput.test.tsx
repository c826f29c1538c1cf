import { render, screen } from '@testing-library/react-native'
import { setupI18n } from '@/i18n/setupI18n'
import { CountryPickerInput } from './CountryPickerInput'

const mockCountries = jest.fn()
jest.mock('./useCountries', () => ({ useCountries: () => mockCountries() }))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}))

beforeAll(setupI18n)

test.each([
  ['the current country is preselected', false, 'BE'],
  ['a country that cannot be chosen is not', true, undefined],
])('%s', (_, isBlockedFromRegistration, code) => {
  mockCountries.mockReturnValue({
    data: [
      { code: 'NL', name: 'Nederland' },
      { code: 'BE', name: 'België', isCurrent: true, isBlockedFromRegistration },
    ],
  })
  const onValueChange = jest.fn()
  render(<CountryPickerInput label="Country" onValueChange={onValueChange} />)
  expect(onValueChange.mock.calls[0]?.[0]).toBe(code)
  expect(screen.getByLabelText('Country')).toBeOnTheScreen()
})
