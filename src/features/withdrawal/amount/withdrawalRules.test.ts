/*
 * Pins down which destination a withdrawal goes to, which amounts pass, and what ends up in the
 * request. The destination tests follow the order of the form: a usual choice is made from the
 * lists, checked against those same lists, then turned into a request. Both steps must get the
 * same method and lists, so each test builds these once and passes them on. The remaining tests
 * cover the faults of a credential, the lists that a method asks for and the bounds of an amount.
 */
import type { BankAccountOverviewItem } from '@/store/operations/bank-accounts'
import type { PaymentCredentialItem } from '@/store/operations/payment-credentials'
import type { WithdrawalMethod } from '../methods/findMethod'
import {
  checkWithdrawalAmount,
  createWithdrawalRequest,
  findCredentialFault,
  getAskedDestinations,
  getMissingDestinations,
  getUsualDestination,
} from './withdrawalRules'

/**
 * Null means that the method does not ask for that list, which differs from an empty list. Each
 * test replaces just the list it is about.
 */
const nothing = { accounts: null, credentials: null, casinos: null }
/**
 * The default account stands second on purpose: where no destination matches, 'MAIN' shows that
 * the default flag wins over the first place in the list.
 */
const accounts = [
  { iban: 'OTHER' },
  { iban: 'MAIN', defaultAccount: true },
  { iban: 'ty ped' },
] as BankAccountOverviewItem[]

test.each<{ method: WithdrawalMethod; usual?: string; isMissing: boolean }>([
  { method: {}, usual: 'MAIN', isMissing: false },
  { method: { destination: 'OTHER' }, usual: 'OTHER', isMissing: false },
  // The list has an account as its player has typed it.
  { method: { destination: 'TYPED' }, usual: 'ty ped', isMissing: false },
  // This method pays only to its own account. If the player no longer has that account, no other one is used.
  { method: { destination: 'GONE' }, usual: undefined, isMissing: true },
  { method: { destination: 'GONE', canChangeDestination: true }, usual: 'MAIN', isMissing: false },
])('$method pays to $usual', ({ method, usual, isMissing }) => {
  const destinations = { ...nothing, accounts }
  const values = getUsualDestination(method, destinations)
  expect(values.bankAccountNumber).toBe(usual)
  // With 'GONE' and no free choice the accounts are filtered down to none, so there is no usual
  // account and the number counts as missing.
  expect(getMissingDestinations(values, method, destinations).bankAccountNumber).toBe(isMissing)
})

// Both rows find the same account, since the IBANs are compared without regard to the space.
// Without a choice the method's own spelling replaces the chosen one; with a choice the spelling
// from the list stays.
test.each([
  { canChangeDestination: false, sent: 'TYPED' },
  { canChangeDestination: true, sent: 'ty ped' },
])('with a choice $canChangeDestination, $sent is sent', ({ canChangeDestination, sent }) => {
  const destinations = { ...nothing, accounts }
  const method = { destination: 'TYPED', canChangeDestination }
  const request = createWithdrawalRequest('bank', getUsualDestination(method, destinations), method, destinations)
  expect(request.bankAccountNumber).toBe(sent)
})

test('an account that has gone meanwhile is not sent', () => {
  // Drops 'OTHER', the first account. The empty method puts no limit on the choice, so the number
  // is missing just because it is not in the list.
  const left = { ...nothing, accounts: accounts.slice(1) }
  expect(getMissingDestinations({ bankAccountNumber: 'OTHER' }, {}, left).bankAccountNumber).toBe(true)
})

/**
 * The method-specific requirement is fixed to true, so that isUsable alone decides whether the
 * rules count the credential as usable.
 */
const credential = (id: number, isVerified: boolean, isUsable: boolean) =>
  ({
    id,
    status: isVerified ? 'VerifiedByDeposit' : 'Unverified',
    requiresMethodSpecificCredential: true,
    hasMethodSpecificCredential: isUsable,
  }) as PaymentCredentialItem

// The order of preference is usable and verified, then usable, then verified, then the first. In
// the first row 1 is only usable and 2 only verified, so 3 wins although it comes last.
test.each([
  { credentials: [credential(1, false, true), credential(2, true, false), credential(3, true, true)], usual: 3 },
  { credentials: [credential(1, true, false), credential(2, false, true)], usual: 2 },
  { credentials: [credential(1, false, false), credential(2, true, false)], usual: 2 },
  { credentials: [credential(1, false, false)], usual: 1 },
  { credentials: [], usual: undefined },
])('of $credentials.length credentials, $usual is chosen first', ({ credentials, usual }) => {
  const destinations = { ...nothing, credentials }
  const method = { destination: 'MAIN' }
  const chosen = getUsualDestination(method, destinations)
  // The usual choice also holds a casinoId of undefined; toEqual ignores keys with that value,
  // where toStrictEqual would fail.
  expect(createWithdrawalRequest('card', { ...chosen, amount: 20 }, method, destinations)).toEqual({
    paymentMethodId: 'card',
    amount: 20,
    paymentCredentialId: usual,
    // The bank account that the method names is sent as well.
    bankAccountNumber: 'MAIN',
  })
})

const proved = { credentialVerificationRequired: true }
const bound = { ...proved, requiresMethodSpecificCredential: true }
// A missing credential is a fault even if the method demands nothing. With one chosen, an
// unverified credential passes unless the method requires verification, and a missing
// method-specific credential is reported ahead of the status.
test.each([
  { method: {}, chosen: credential(1, false, false), fault: undefined },
  { method: {}, chosen: undefined, fault: 'noPaymentCredentials' },
  { method: proved, chosen: credential(1, false, true), fault: 'credentialVerificationRequired' },
  { method: proved, chosen: credential(1, true, false), fault: undefined },
  { method: bound, chosen: credential(1, true, false), fault: 'methodSpecificCredentialRequired' },
  { method: bound, chosen: credential(1, true, true), fault: undefined },
])('$method pays to $chosen: $fault', ({ method, chosen, fault }) => {
  expect(findCredentialFault(method, chosen)).toBe(fault)
})

test.each<{ method: WithdrawalMethod; paymentCredentialsEnabled: boolean; asked: string[] }>([
  { method: { method: 'TrueLayer', requiresCredential: true }, paymentCredentialsEnabled: false, asked: ['accounts'] },
  {
    method: { method: 'TrueLayer', requiresCredential: true },
    paymentCredentialsEnabled: true,
    asked: ['credentials'],
  },
  { method: { method: 'BankAccount' }, paymentCredentialsEnabled: true, asked: [] },
  { method: { method: 'Casino' }, paymentCredentialsEnabled: true, asked: ['casinos'] },
])('$method with credentials $paymentCredentialsEnabled asks for $asked', ({ method, asked, ...settings }) => {
  // Turns the flags into the names of the lists that are asked for, in the order in which
  // getAskedDestinations returns them.
  const asks = Object.entries(getAskedDestinations(method, settings))
  expect(asks.flatMap(([name, isAsked]) => (isAsked ? [name] : []))).toEqual(asked)
})

test('the maximum that is named can be withdrawn', () => {
  // The balance is floored to cents before it is compared: 12.3456 becomes 12.34, so 12.35 is
  // refused and the named bound itself passes.
  const fault = checkWithdrawalAmount(12.35, {}, 12.3456)
  expect(fault).toEqual({ rule: 'balance', bound: 12.34 })
  expect(checkWithdrawalAmount(12.34, {}, 12.3456)).toBeUndefined()
})

// Both bounds are inclusive. Zero counts as not filled in rather than as too low, and 201 breaks
// the maximum of 100 too but reports the balance, which is checked first.
test.each([
  { amount: undefined, fault: 'required' },
  { amount: 0, fault: 'required' },
  { amount: 9, fault: 'minAmount' },
  { amount: 10, fault: undefined },
  { amount: 100, fault: undefined },
  { amount: 101, fault: 'maxAmount' },
  { amount: 201, fault: 'balance' },
])('$amount of 200 euro: $fault', ({ amount, fault }) => {
  expect(checkWithdrawalAmount(amount, { minimumAmount: 10, maximumAmount: 100 }, 200)?.rule).toBe(fault)
})
