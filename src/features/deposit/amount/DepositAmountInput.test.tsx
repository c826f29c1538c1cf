import { fireEvent, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { setupI18n } from '@/i18n/setupI18n'
import { inCache } from '@/store/inCache'
import { DepositAmountInput } from './DepositAmountInput'

beforeAll(setupI18n)

test('plus and minus tell a screen reader the new amount', () => {
  render(<DepositAmountInput amounts={[20, 50]} initialCustomAmount={20} onChange={() => {}} />, { wrapper: inCache() })
  fireEvent.press(screen.getByLabelText('Increase the amount'))
  fireEvent.press(screen.getByLabelText('Decrease the amount'))
  expect(jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls).toEqual([['€21'], ['€20']])
})
