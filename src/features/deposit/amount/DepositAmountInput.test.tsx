import { fireEvent, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { FormError } from '@/design-system/components/FormError'
import { setupI18n } from '@/i18n/setupI18n'
import { inCache } from '@/store/inCache'
import { DepositAmountFaultText } from './DepositAmountFaultText'
import { DepositAmountInput } from './DepositAmountInput'
import { StartDepositFormError } from './StartDepositFormError'

beforeAll(setupI18n)

test('plus and minus tell a screen reader the new amount', () => {
  render(<DepositAmountInput amounts={[20, 50]} initialCustomAmount={20} onChange={() => {}} />, { wrapper: inCache() })
  fireEvent.press(screen.getByLabelText('Increase the amount'))
  fireEvent.press(screen.getByLabelText('Decrease the amount'))
  expect(jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls).toEqual([['€21'], ['€20']])
})

test('a reason against a deposit is read aloud although it holds a link; below a field, the field does that', () => {
  jest.mocked(AccessibilityInfo.announceForAccessibility).mockClear()
  const fault = <DepositAmountFaultText fault={{ rule: 'depositLimit', bound: 30, period: 'Weekly' }} />
  render(
    <>
      <DepositAmountInput amounts={[]} onChange={() => {}} error helperText={fault} />
      <FormError>{fault}</FormError>
      <StartDepositFormError isError error={{ errorReason: 'WeeklyLimitExceeded' }} />
    </>,
    { wrapper: inCache() },
  )
  expect(jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls).toEqual([
    [expect.stringMatching(/at most €30.00 because of your weekly deposit limit. Change/)],
    [expect.stringMatching(/exceeds your weekly limit. View/)],
  ])
})
