import { NavigationContainer } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { setupI18n } from '@/i18n/setupI18n'
import { inCache } from '@/store/inCache'
import type { GameCategory } from '@/store/operations/games'
import { CategoriesList } from './CategoriesList'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))
jest.mock('@/core/contentful/useConfiguration', () => ({ useConfiguration: () => ({}) }))

const categories: GameCategory[] = [
  {
    name: 'Dice games',
    code: 'dice',
    codeNameTranslations: [
      { language: 'EN', content: 'Dice' },
      { language: 'ES', content: 'Juegos de dados' },
    ],
    image: { imageSourcePath: 'https://cdn.example/dice' },
  },
  { name: 'Slots', code: 'slots', image: { imageSourcePath: 'https://cdn.example/slots' } },
]
const open = () =>
  render(
    <NavigationContainer>
      <CategoriesList isEmbedded showTitle />
    </NavigationContainer>,
    { wrapper: inCache() },
  )

beforeAll(setupI18n)

test('a category is found by its name in any language', async () => {
  mockRequest.mockResolvedValue(categories)
  open()
  expect(await screen.findByText('Slots')).toBeOnTheScreen()

  const field = screen.getByPlaceholderText('Search categories...')
  fireEvent.changeText(field, 'juegos')
  expect(screen.getByText('Dice')).toBeOnTheScreen()
  expect(screen.queryByText('Slots')).toBeNull()

  fireEvent.changeText(field, 'xyz')
  expect(screen.getByText("No categories found for 'xyz'")).toBeOnTheScreen()
})

test('a failed read is not an empty list, and can be tried again', async () => {
  mockRequest.mockRejectedValueOnce({ code: 500 }).mockResolvedValue(categories)
  open()
  fireEvent.press(await screen.findByText('Reload'))
  expect(await screen.findByText('Slots')).toBeOnTheScreen()
  expect(screen.queryByText('No categories available')).toBeNull()
})
