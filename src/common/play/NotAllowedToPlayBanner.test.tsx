import { fireEvent, render, screen } from '@testing-library/react-native'
import type { EReasonNotAllowedToPlay, ERegulator } from '@/base/enums'
import { navigationRef } from '@/core/links/navigationRef'
import { useAuthStore } from '@/login/useAuthStore'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { getGetVerificationStatusesQueryKey } from '@/store/api/verifications'
import { createCache, inCache } from '@/store/inCache'
import { NotAllowedToPlayBanner } from './NotAllowedToPlayBanner'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

function renderBanner(reasonsNotAllowedToPlay: EReasonNotAllowedToPlay[], regulator: ERegulator) {
  const client = createCache()
  client.setQueryData(getGetConfigurationSettingsQueryKey(), { regulatorSettings: { regulator } })
  client.setQueryData(getGetAuthenticatedStartupQueryKey(), {
    allowedGames: { isAllowedToPlay: true },
    allowedSports: { isAllowedToPlay: false, reasonsNotAllowedToPlay },
  })
  client.setQueryData(getGetVerificationStatusesQueryKey(), [{ type: 'Identity', status: 'WaitingForApproval' }])
  useAuthStore.getState().setIsLoggedIn(true)
  render(
    <>
      <NotAllowedToPlayBanner />
      <NotAllowedToPlayBanner context="sport" />
    </>,
    { wrapper: inCache(client) },
  )
}

test.each<{ reasons: EReasonNotAllowedToPlay[]; regulator?: ERegulator; text: string; route?: string }>([
  { reasons: [], text: 'You are not allowed to play real money games because your account is restricted.' },
  { reasons: ['Locked'], text: 'You are not allowed to play real money games because your account is locked.' },
  {
    reasons: ['InRegulatorBlockedList'],
    regulator: 'KSA',
    text: 'You are not allowed to play real money games because you are in the official exclusion register Cruks.',
  },
  {
    reasons: ['EmailNotVerified'],
    text: 'You are not allowed to play real money games because your e-mail address has not been verified. Verify your e-mail address',
    route: 'ChangeEmail',
  },
  {
    reasons: ['IdentityNotVerified'],
    text: 'You are not allowed to play real money games because your identity has not been verified. Waiting for approval',
    route: 'IdentityVerification',
  },
  {
    reasons: ['BalanceLimitExceeded', 'Locked', 'UnknownReason'],
    text:
      'You are currently unable to play. These are the reasons:' +
      '1.Your balance is above your balance limit. Request a withdrawal' +
      '2.Your account is locked.' +
      '3.You cannot play due to an unknown reason.',
    route: 'WithdrawalMethodSelection',
  },
])('$reasons', ({ reasons, regulator = 'BGC', text, route }) => {
  renderBanner(reasons, regulator)
  expect(screen.root).toHaveTextContent(text)

  const dispatch = jest
    .spyOn(navigationRef, 'dispatch')
    .mockReset()
    .mockImplementation(() => {})
  for (const link of screen.queryAllByRole('link')) fireEvent.press(link)
  expect(dispatch.mock.calls).toMatchObject(route ? [[{ payload: { name: route } }]] : [])
})
