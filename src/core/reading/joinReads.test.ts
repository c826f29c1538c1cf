import { joinReads } from './joinReads'

const refetch = jest.fn()
const toRead = (data?: string, isError = false) => ({ data, isError, refetch })

test.each([
  { title: 'both answered', a: toRead('A'), b: toRead('B'), data: { a: 'A', b: 'B' }, isError: false },
  { title: 'one still under way', a: toRead('A'), b: toRead(), data: undefined, isError: false },
  { title: 'one failed', a: toRead('A'), b: toRead(undefined, true), data: undefined, isError: true },
  { title: 'one refresh failed', a: toRead('A', true), b: toRead(), data: undefined, isError: false },
])('$title', ({ a, b, data, isError }) => {
  expect(joinReads({ a, b })).toMatchObject({ data, isError })
})
