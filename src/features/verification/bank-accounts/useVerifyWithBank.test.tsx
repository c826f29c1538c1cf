import { render, screen } from '@testing-library/react-native'
import { StrictMode } from 'react'
import { Text } from 'react-native'
import { useAuthStore } from '@/login/useAuthStore'
import { getGetDepositMoneyQueryKey } from '@/store/api/deposits'
import { createCache, inCache } from '@/store/inCache'
import { Outage } from '@/store/outage'
import { beginOutsideCheck, endOutsideCheck } from '../outsideChecks'
import { useVerifyWithBank } from './useVerifyWithBank'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

const client = createCache()
const Cache = inCache(client)
const Outcome = (params: Parameters<typeof useVerifyWithBank>[0]) => <Text>{useVerifyWithBank(params)}</Text>

test.each([
  { title: 'the consent the app asked for', isExpected: true, params: { code: 'abc' }, outcome: 'verified', sent: 1 },
  { title: 'a link from elsewhere', isExpected: false, params: { code: 'abc' }, outcome: 'notBegun', sent: 0 },
  { title: 'no code', isExpected: true, params: { error: 'denied' }, outcome: 'noConsent', sent: 0 },
  { title: 'a code with an error', isExpected: true, params: { code: 'a', error: 'x' }, outcome: 'noConsent', sent: 1 },
  { title: 'a code refused', isExpected: true, params: { code: 'old' }, failure: {}, outcome: 'refused', sent: 1 },
  {
    title: 'a code whose answer got lost beside accounts that are verified by then',
    isExpected: true,
    params: { code: 'abc' },
    failure: new Outage(''),
    accounts: [[], [], [{ status: 'Verified' }]],
    outcome: 'verified',
    sent: 1,
  },
  {
    title: 'a code whose answer got lost beside accounts that cannot be read',
    isExpected: true,
    params: { code: 'abc' },
    failure: new Outage(''),
    outcome: 'unknown',
    sent: 1,
  },
])('$title is $outcome', async ({ isExpected, params, failure, accounts = [], outcome, sent }) => {
  const send = jest.fn(() => (failure ? Promise.reject(failure) : Promise.resolve('')))
  const reads = [...accounts]
  mockRequest.mockImplementation(async (_, { method }) => (method === 'POST' ? send() : reads.shift()))
  useAuthStore.getState().setIsLoggedIn(true)
  if (isExpected) beginOutsideCheck('bankConsent')
  client.setQueryData(getGetDepositMoneyQueryKey(), { paymentMethods: [] })
  render(
    <StrictMode>
      <Cache>
        <Outcome {...params} />
      </Cache>
    </StrictMode>,
  )
  expect(await screen.findByText(outcome)).toBeOnTheScreen()
  expect(send).toHaveBeenCalledTimes(sent)
  // A refusal ends the wait too.
  expect(endOutsideCheck('bankConsent')).toBe(false)
  // The deposit methods may be open to the player now.
  expect(client.getQueryState(getGetDepositMoneyQueryKey())?.isInvalidated).toBe(sent > 0)
})
