import { act, renderHook } from '@testing-library/react-native'
import { inCache } from '@/store/inCache'
import { useIdentityVerificationForm } from './useIdentityVerificationForm'

test('a date is news until the back end has that day, by its own midnight', () => {
  const toSeconds = (year: number) => Date.UTC(year, 4, 1) / 1000
  const { result, rerender } = renderHook(useIdentityVerificationForm, {
    wrapper: inCache(),
    initialProps: toSeconds(2030),
  })
  expect(result.current.hasNews).toBe(false)
  act(() => result.current.form.setFieldValue('expirationDate', new Date(2031, 4, 1)))
  expect(result.current.hasNews).toBe(true)
  rerender(toSeconds(2031))
  expect(result.current.hasNews).toBe(false)
})
