import { act, renderHook } from '@testing-library/react-native'
import { useSearch } from './useSearch'

const games = [
  { name: 'Book of Sand', names: 'book of sand buch des sandes' },
  { name: 'Ruby Express', names: 'ruby express rubin-express' },
  { name: 'Sandy Ruby Nights', names: 'sandy ruby nights' },
  { name: '', names: null },
]

const search = (term: string, options?: Parameters<typeof useSearch<(typeof games)[number]>>[1]) => {
  const { result } = renderHook(() => useSearch(games, options))
  act(() => result.current.setSearchTerm(term))
  return result.current.filteredItems.map(({ name }) => name)
}

test.each([
  { term: '   ', found: games.map(({ name }) => name) },
  { term: ' RUBY ', found: ['Ruby Express', 'Sandy Ruby Nights'] },
  { term: 'rbxp', found: ['Ruby Express'] },
  { term: 'ruby sand', found: ['Sandy Ruby Nights'] },
  { term: 'opal', found: [] },
])('"$term" finds $found', ({ term, found }) => {
  expect(search(term).sort()).toEqual([...found].sort())
})

test('searches the text that the caller makes of an item', () => {
  expect(search('Rubin', { getSearchValue: ({ names }) => names })).toEqual(['Ruby Express'])
})
