import { render, screen } from '@testing-library/react-native'
import type { EVoucherStatus } from '@/base/enums'
import { inCache } from '@/store/inCache'
import { VoucherCard } from './VoucherCard'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}))

const now = Math.floor(Date.now() / 1000)

test.each<{ status: EVoucherStatus; expiresOn?: number; end: string }>([
  { status: 'Available', end: 'Redeem' },
  { status: 'Available', expiresOn: now + 60, end: 'Redeem' },
  // The back end may take a while to mark it.
  { status: 'Available', expiresOn: now - 60, end: 'Expired' },
  { status: 'Used', expiresOn: now - 60, end: 'Used' },
])('$status until $expiresOn reads $end', ({ end, ...voucher }) => {
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}))
  render(<VoucherCard voucher={{ voucherId: 1, amount: 5, code: '', ...voucher }} />, { wrapper: inCache() })
  expect(screen.getByText(/^(Redeem|Expired|Used)$/)).toHaveTextContent(end)
})
