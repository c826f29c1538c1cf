import { act, renderHook, waitFor } from '@testing-library/react-native'
import { inCache } from '@/store/inCache'
import { useGames } from './useGames'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

test('pages join without repeats, and a page asked for too early comes once', async () => {
  const answers: (() => void)[] = []
  mockRequest.mockImplementation((path: string) => {
    const currentPage = Number(new URLSearchParams(path.split('?')[1]).get('currentPageNumber'))
    // The second page repeats the last game of the first.
    const results = Array.from({ length: 12 }, (_, index) => ({ id: currentPage * 11 + index }))
    const page = { results, pagingDetails: { currentPage, pageSize: 12, totalItems: 24 } }
    return new Promise(resolve => answers.push(() => resolve(page)))
  })
  const answer = () => act(async () => answers.shift()!())
  const { result, rerender } = renderHook(
    ({ isDeferred }: { isDeferred: boolean }) => useGames({ sorting: 'Popularity' }, { isDeferred }),
    { wrapper: inCache(), initialProps: { isDeferred: false } },
  )
  const getIds = () => result.current.games.map(game => game?.id)

  expect(getIds()).toEqual(Array(12).fill(undefined))
  act(() => {
    result.current.fetchMore()
    result.current.fetchMore()
  })
  expect(mockRequest).toHaveBeenCalledTimes(1)

  await answer()
  await waitFor(() => expect(mockRequest).toHaveBeenCalledTimes(2))
  expect(getIds()).toEqual([...Array(12).keys(), ...Array(12).fill(undefined)])

  await answer()
  await waitFor(() => expect(getIds()).toEqual([...Array(23).keys()]))
  rerender({ isDeferred: true })
  act(() => result.current.fetchMore())
  rerender({ isDeferred: false })
  expect(mockRequest).toHaveBeenCalledTimes(2)
})
