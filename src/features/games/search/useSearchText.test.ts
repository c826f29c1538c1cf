import { act, renderHook } from '@testing-library/react-native'
import { useSearchText } from './useSearchText'

test('a given text fills the field once; what the player types stays until another is given', () => {
  const given: { text?: string } = { text: 'book' }
  const { result, rerender } = renderHook(() => useSearchText(given.text, () => delete given.text))
  expect(result.current[0]).toBe('book')

  act(() => result.current[1]('moon'))
  rerender({})
  expect(result.current[0]).toBe('moon')

  act(() => result.current[1](''))
  given.text = 'book'
  rerender({})
  expect(result.current[0]).toBe('book')
})
