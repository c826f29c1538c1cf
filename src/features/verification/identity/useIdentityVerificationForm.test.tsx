import { act, renderHook } from '@testing-library/react-native'
import { inCache } from '@/store/inCache'
import { toDay } from './identityRules'
import { useIdentityVerificationForm } from './useIdentityVerificationForm'

test('a date is news until the back end has that day, by its own midnight', () => {
  const toOptions = (year: number) => ({ expiresOn: toDay(Date.UTC(year, 4, 1) / 1000, 'Europe/Brussels') })
  const { result, rerender } = renderHook(useIdentityVerificationForm, {
    wrapper: inCache(),
    initialProps: toOptions(2030),
  })
  expect(result.current.hasNews).toBe(false)
  act(() => result.current.form.setFieldValue('expirationDate', new Date(2031, 4, 1)))
  expect(result.current.hasNews).toBe(true)
  rerender(toOptions(2031))
  expect(result.current.hasNews).toBe(false)
})
