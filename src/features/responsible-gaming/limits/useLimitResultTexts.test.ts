import { renderHook } from '@testing-library/react-native'
import type { EUserLimitV2Period } from '@/base/enums'
import { updateAppLanguage } from '@/i18n/language/useAppLanguageStore'
import type { UserLimitV2UpdateResult } from '@/store/operations/deposit-limits'
import { useLimitResultTexts } from './useLimitResultTexts'

beforeAll(() => updateAppLanguage('EN'))

const day: EUserLimitV2Period[] = ['Daily']
const two: EUserLimitV2Period[] = ['Daily', 'Weekly']
const failure = /^Something went wrong while changing your deposit limit/
const in2026 = Date.UTC(2026, 0, 5, 12) / 1000

test.each<{
  periods: EUserLimitV2Period[]
  state?: string
  error?: string
  variant: string
  title?: string
  description: string | RegExp
}>([
  {
    periods: day,
    state: 'Approved',
    variant: 'success',
    title: 'Your daily limit is active now',
    description: 'Your daily deposit limit has been changed.',
  },
  {
    periods: two,
    state: 'Approved',
    variant: 'success',
    title: 'Your daily and weekly limits are active now',
    description: 'Your limits have been set.',
  },
  {
    periods: two,
    state: 'AwaitingCooldownPeriodUpdateRequest',
    variant: 'warning',
    title: 'Your daily and weekly limits are in a waiting period',
    description: /^Your new limit has been set\. It should take effect on 05\/01\/2026/,
  },
  {
    periods: day,
    state: 'Approved',
    error: 'UserNotVerified',
    variant: 'warning',
    title: 'Verify your identity to change your daily limit',
    description: /^Verify your identity first/,
  },
  {
    periods: day,
    error: 'NoChange',
    variant: 'error',
    title: 'Your daily limit was not changed',
    description: /same as/,
  },
  { periods: two, variant: 'error', title: 'Your daily and weekly limits were not activated', description: failure },
  { periods: day, state: 'BrandNewState', variant: 'error', description: failure },
  { periods: day, error: 'BrandNewReason', variant: 'error', description: failure },
])('$periods with $state $error', ({ periods, state, error, ...texts }) => {
  const result = {
    depositLimitUpdateRequest: state && { detailedRequestState: state, expectedStartDate: in2026 },
    permissionsError: error && { errorType: error },
  } as UserLimitV2UpdateResult
  const { title, variant, description } = renderHook(useLimitResultTexts).result.current({ periods, result })
  expect({ title, variant }).toEqual({ title: texts.title, variant: texts.variant })
  expect(description).toMatch(texts.description)
})
