import { listVerifications } from './verificationTypes'

test('each type asked for has one row, in the order of the overview', () => {
  const rows = listVerifications([
    { type: 'Email', status: 'Verified' },
    { type: 'PaymentCredential', status: 'Unverified' },
    { type: 'Identity', status: 'Declined' },
    { type: 'Solvency', status: 'Declined' },
    { type: 'Identity', status: 'Verified' },
  ])
  expect(rows.map(({ type, status }) => `${type} ${status}`)).toEqual([
    'Identity Declined',
    'PaymentCredential Unverified',
  ])
})
