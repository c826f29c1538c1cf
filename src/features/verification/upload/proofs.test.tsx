import { renderHook } from '@testing-library/react-native'
import { useIdentityLookUp } from '../identity/useIdentityLookUp'
import { useDocumentLookUp } from './useDocumentLookUp'

const mockRead = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRead }))

const useAddressLookUp = () => useDocumentLookUp({ fileType: 'Domicile' })
const useAccountLookUp = () => useDocumentLookUp({ fileType: 'BankAccount', bankAccount: 'BE71' })
const address = (status: string) => [{ type: 'Address', status }]
const account = (status: string, documentCount: number) => ({
  bankAccounts: [{ bankAccountNumber: 'BE71', status, documentCount }],
})
const identity = (status: string, documentCount: number) => ({
  status,
  userVerificationIdentityDocuments: { documentItems: Array.from({ length: documentCount }, () => ({})) },
})

test.each([
  { use: useAddressLookUp, before: address('Unverified'), after: address('NeedsVerification'), isFound: false },
  { use: useAddressLookUp, before: address('Unverified'), after: address('WaitingForApproval'), isFound: true },
  { use: useAccountLookUp, before: account('WaitingForApproval', 1), after: account('Declined', 1), isFound: false },
  { use: useAccountLookUp, before: account('WaitingForApproval', 1), after: account('Declined', 2), isFound: true },
  { use: useIdentityLookUp, before: identity('WaitingForApproval', 1), after: identity('Verified', 1), isFound: false },
  { use: useIdentityLookUp, before: identity('Declined', 1), after: identity('WaitingForApproval', 1), isFound: true },
  { use: useIdentityLookUp, before: identity('Declined', 1), after: identity('Verified', 2), isFound: true },
])('from $before to $after a document has arrived: $isFound', async ({ use, before, after, isFound }) => {
  const { result } = renderHook(use)
  mockRead.mockResolvedValueOnce(before).mockResolvedValueOnce(after)
  const known = await result.current.before()
  expect(await result.current.find(undefined, known)).toBe(isFound)
})
