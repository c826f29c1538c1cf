import { readAllPages } from './readAllPages'

const fruits = ['Apple', 'Cherry', 'Fig', 'Lemon', 'Plum']

test.each([
  { title: 'all pages', step: 2, requests: 3, read: fruits },
  { title: 'a list that has moved on by one, without repeats', step: 1, requests: 3, read: fruits.slice(0, 4) },
  { title: 'one page of a back end that knows no others', step: 0, requests: 2, read: fruits.slice(0, 2) },
])('$title', async ({ step, requests, read }) => {
  const readPage = jest.fn(async (page: number) => ({
    fruits: fruits.slice(page * step, page * step + 2),
    paging: { currentPage: step ? page : 0, pageSize: 2, totalItems: 5 },
    updatedAt: page,
  }))
  expect(await readAllPages(readPage, 'fruits', fruit => fruit)).toMatchObject({ fruits: read, updatedAt: 0 })
  expect(readPage).toHaveBeenCalledTimes(requests)
})

test('what a page repeats is read once', async () => {
  const readPage = async () => ({ fruits: ['Fig', 'Plum', 'Fig'] })
  expect(await readAllPages(readPage, 'fruits', fruit => fruit)).toEqual({ fruits: ['Fig', 'Plum'] })
})
