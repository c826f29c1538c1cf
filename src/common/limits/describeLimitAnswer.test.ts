import { setupI18n } from '@/i18n/setupI18n'
import type { UserLimitV2UpdateResult } from '@/store/operations/deposit-limits'
import { describeLimitAnswer } from './describeLimitAnswer'

beforeAll(setupI18n)

const texts = {
  refusal: {
    group: 'profile.responsibleGaming.balanceLimits.permissionsErrorMessage',
    general: 'profile.responsibleGaming.balanceLimits.changeLimitErrorMessage',
  },
  states: { group: 'common.detailedUserLimitUpdateRequestState' },
} as const

test.each([
  { state: undefined, type: 'error', text: /^Something went wrong/ },
  { state: 'Approved', type: 'success', text: 'Set.' },
  { state: 'AwaitingCooldownPeriodUpdateRequest', type: 'warning', text: 'Change in waiting period' },
  { state: 'Declined', type: 'error', text: 'Declined' },
  { state: 'BrandNewState', type: 'error', text: /^Something went wrong/ },
  { error: 'BalanceLimitUnderBalance', state: 'Approved', type: 'error', text: /lower than your current balance/ },
  { error: 'BrandNewReason', type: 'error', text: /^Something went wrong while changing your balance limit/ },
])('$error $state reads as $type', ({ error, state, type, text }) => {
  const answer = {
    depositLimitUpdateRequest: { detailedRequestState: state },
    permissionsError: error && { errorType: error },
  } as UserLimitV2UpdateResult
  const outcome = describeLimitAnswer(answer, { ...texts, success: 'Set.' })
  expect(outcome.type).toBe(type)
  expect(outcome.description).toMatch(text)
})

test('an answer without any outcome is no success where the states have a text for it', () => {
  expect(describeLimitAnswer({}, texts).type).toBe('error')
})
