import { useQueryClient } from '@tanstack/react-query'
import { useUnistyles } from 'react-native-unistyles'
import { waitAtMost } from '@/base/time/waitAtMost'
import { Auth0ScreenHint } from '@/core/session/login-page/Auth0ScreenHint'
import { useAuth0Authorize } from '@/core/session/login-page/useAuth0Authorize'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import { showAlert } from '@/platform/alert'
import { getGetAuthenticatedStartupQueryKey, useGetAuthenticatedStartupHook } from '@/store/api/authentication'
import { getGetVerificationStatusesQueryKey } from '@/store/api/verifications'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import { getPlayGate, type PlayMode } from './playGate'
import { useGetReasonsNotAllowedToPlayLabel } from './useGetReasonsNotAllowedToPlayLabel'
import { getReasonAction } from './useReasonNotAllowedToPlayAction'

/** Players wait no longer than this for their permission to play. */
export const PERMISSION_TIMEOUT = 5000

type Play = (params: { mode: PlayMode }) => unknown

/** The gate that every start of a game passes: it asks visitors to sign in and tells refused players why. */
export function usePlayGame({ requiresLoginForDemo }: { requiresLoginForDemo?: boolean } = {}) {
  const { t } = useTranslation()
  const { theme } = useUnistyles()
  const client = useQueryClient()
  const { authorize } = useAuth0Authorize()
  const readStartup = useGetAuthenticatedStartupHook()
  const settings = useConfigurationSettings()
  const { needsGamingSession } = useLicence()
  const getReasonsLabel = useGetReasonsNotAllowedToPlayLabel()
  const show = useToasts(state => state.show)
  const queryKey = getGetAuthenticatedStartupQueryKey()

  const askToSignIn = (mode: PlayMode) =>
    showAlert({
      title: t('games.signInAlertTitle'),
      message: t(mode === 'demo' ? 'games.signInAlertMessageDemo' : 'games.signInAlertMessage'),
      buttons: [
        { key: 'signIn', label: t('games.signInAlertSignInButton'), isPreferred: true },
        { key: 'cancel', label: t('games.signInAlertCancelButton'), isCancel: true },
      ],
      isCancelable: true,
      appearance: theme.appearance,
    })

  const readPermission = () =>
    waitAtMost(
      PERMISSION_TIMEOUT,
      client.fetchQuery({ queryKey, queryFn: () => readStartup(), retry: false }).catch(() => undefined),
    )

  async function pass(mode: PlayMode, play: Play, startup?: AuthenticatedStartup) {
    const { isAllowedToPlay, reasonsNotAllowedToPlay } = startup?.allowedGames ?? {}
    // Read here, as a link may bring the player through a login first.
    const { isLoggedIn } = useAuthStore.getState().auth
    const gate = getPlayGate(mode, {
      isLoggedIn,
      isAllowedToPlay,
      requiresLoginForDemo: requiresLoginForDemo || needsGamingSession,
    })
    if (gate === 'open') play({ mode })
    else if (gate === 'refused') {
      const description = t('games.notAllowedToPlayErrorMessage', { reason: getReasonsLabel(reasonsNotAllowedToPlay) })
      const ways = (reasonsNotAllowedToPlay ?? []).map(reason =>
        getReasonAction(reason, {
          t,
          hasPaymentCredentials: settings?.features?.paymentSettings?.paymentCredentialsEnabled,
          verifications: client.getQueryData(getGetVerificationStatusesQueryKey()),
        }),
      )
      const wayOut = ways.find(way => way && !way.isUnderReview) ?? ways.find(way => way)
      const action = wayOut && { label: wayOut.label, onPress: wayOut.action }
      show({ description }, { type: 'error', id: 'NotAllowedToPlayErrorToast', action })
      // Read again, because the reason may be gone when the player tries again.
      void client.invalidateQueries({ queryKey })
    } else if ((await askToSignIn(mode)) === 'signIn') {
      const goOn = async () => pass(mode, play, await readPermission())
      void authorize({ screenHint: Auth0ScreenHint.Login }, { onSuccess: () => void goOn() })
    }
  }

  const start = (mode: PlayMode) => (play: Play) => void pass(mode, play, client.getQueryData(queryKey))
  return { playGame: start('play'), playDemo: start('demo') }
}
