import { act, renderHook } from '@testing-library/react-native'
import { useSearchText } from './useSearchText'

test('a given text fills the field once; what the player types stays until a link opens another search', () => {
  const params: { text?: string } = { text: 'book' }
  const { result, rerender } = renderHook(() => useSearchText(params.text, () => (params.text = '')))
  expect(result.current[0]).toBe('book')

  const type = (text: string) => {
    act(() => result.current[1](text))
    rerender({})
  }
  type('moon')
  expect(result.current[0]).toBe('moon')

  params.text = 'book'
  rerender({})
  expect(result.current[0]).toBe('book')

  type('moon')
  delete params.text
  rerender({})
  expect(result.current[0]).toBe('')
})
