import { onlineManager } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { setupI18n } from '@/i18n/setupI18n'
import { createFamily } from '@/store/family'
import { createCache, inCache } from '@/store/inCache'
import { paged } from '@/store/operation'
import type { PagingDetails } from '@/store/records/common'
import { PagedList } from './PagedList'

const request = jest.fn()
const { useGetFruitsInfinite } = createFamily(
  { GetFruits: paged('/fruits', 'page').answer<{ fruits?: string[]; paging?: PagingDetails }>() },
  () => request,
)

const Fruits = () => (
  <PagedList
    read={useGetFruitsInfinite({ query: PAGE_BY_PAGE })}
    getItems={page => page.fruits}
    getId={fruit => fruit}
    renderItem={fruit => <Text>{fruit}</Text>}
    placeholder={<Text>Loading</Text>}
    empty="No fruit"
    header={<Text>Fruits</Text>}
  />
)

const client = createCache()

async function open() {
  render(<Fruits />, { wrapper: inCache(client) })
  await act(async () => {})
}
/** The words on screen, each once. */
const getWords = () => [...new Set(screen.getAllByText(/./).map(({ children }) => children.join('')))]

const firstPage = { fruits: ['Lemon', 'Cherry'], paging: { currentPage: 0, pageSize: 2, totalItems: 3 } }
// The list has moved on by one since the first page was read.
const secondPage = { fruits: ['Cherry', 'Plum'], paging: { currentPage: 1, pageSize: 2, totalItems: 3 } }

beforeAll(async () => {
  await setupI18n()
  // The list measures itself again in later frames, which no test waits for.
  jest.useFakeTimers()
})
beforeEach(() => {
  client.clear()
  request.mockReset()
})
afterEach(() => onlineManager.setOnline(true))

test.each([
  { state: 'under way', answer: () => new Promise(() => {}), words: ['Loading'] },
  { state: 'waiting for a connection', isOnline: false, answer: async () => firstPage, words: ['Loading'] },
  { state: 'empty', answer: async () => ({}), words: ['No fruit'] },
  { state: 'there', answer: async () => ({ fruits: ['Fig'] }), words: ['Fig'] },
])('a list that is $state shows $words', async ({ answer, isOnline = true, words }) => {
  onlineManager.setOnline(isOnline)
  request.mockImplementation(answer)
  await open()
  expect(getWords()).toEqual(['Fruits', ...words])
})

test('a failed list can be read again, and a failed refresh leaves it as it is', async () => {
  request
    .mockRejectedValueOnce({ code: 500 })
    .mockResolvedValueOnce({ fruits: ['Fig'] })
    .mockRejectedValueOnce({})
  await open()
  await act(async () => fireEvent.press(screen.getByText('Reload')))
  expect(getWords()).toEqual(['Fruits', 'Fig'])
  await act(() => client.refetchQueries())
  expect(request).toHaveBeenCalledTimes(3)
  expect(getWords()).toEqual(['Fruits', 'Fig'])
})

test('an entry that a page repeats shows once', async () => {
  request.mockResolvedValueOnce({ fruits: ['Fig', 'Fig'] })
  await open()
  expect(screen.getAllByText('Fig')).toHaveLength(1)
})

test('the next page joins without repeats; when it fails, the player asks for it, not the list', async () => {
  request.mockResolvedValueOnce(firstPage).mockRejectedValueOnce({ code: 500 }).mockResolvedValueOnce(secondPage)
  await open()
  expect(getWords()).toEqual(['Fruits', 'Lemon', 'Cherry', 'Reload'])
  expect(request).toHaveBeenCalledTimes(2)
  await act(async () => fireEvent.press(screen.getByText('Reload')))
  expect(getWords()).toEqual(['Fruits', 'Lemon', 'Cherry', 'Plum'])
})
