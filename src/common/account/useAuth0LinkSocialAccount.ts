import { NavigationContext } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { use } from 'react'
import { uncapitalize } from '@/base/format/uncapitalize'
import { useAction } from '@/base/useAction'
import { refreshAgain } from '@/core/reading/refreshAgain'
import { refreshVerifications } from '@/core/reading/refreshes'
import { Auth0ScreenHint } from '@/core/session/login-page/Auth0ScreenHint'
import { toIdentityProviderType } from '@/core/session/login-page/connections'
import { useAuth0Authorize } from '@/core/session/login-page/useAuth0Authorize'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { translate } from '@/i18n/useTranslation'
import { type IdentityUser, useIdentityStore } from '@/login/identity'
import { logIdentityFailure, refreshIdentity } from './refreshIdentity'

const showToast = (description: string, type: 'success' | 'error') =>
  showPlayerToast({ description, type, id: 'LinkSocialAccountToast' })

export const isItsmeLinked = (user?: IdentityUser) =>
  !!user?.identities?.some(({ connection }) => connection === 'Itsme')

/** If an itsme account is already linked, the page only takes over its address again. */
function getScreenHint(connectionName: string) {
  const isLinked = connectionName === 'Itsme' && isItsmeLinked(useIdentityStore.getState().user)
  return isLinked ? Auth0ScreenHint.SyncAddress : Auth0ScreenHint.Link
}

/** The back end may learn only later what an itsme account proves. */
const ITSME_PAUSES_MS = [2000, 4000, 8000, 16_000]

/** Links another login, such as a social account, to the one that the player uses now. */
export function useAuth0LinkSocialAccount() {
  const client = useQueryClient()
  const navigation = use(NavigationContext)
  const { authorize, authorizing } = useAuth0Authorize()

  const { run: linkSocialAccount, isRunning } = useAction({
    async run(connectionName: string) {
      const credentials = await refreshIdentity()
      if (!credentials?.accessToken) throw new Error('No current credentials')
      // On a slow line the player may have gone on by now, for example to a game.
      if (navigation && !navigation.isFocused()) return
      const provider = translate(`common.identityProviderType.${uncapitalize(toIdentityProviderType(connectionName))}`)
      await authorize(
        { screenHint: getScreenHint(connectionName), connectionName, primaryAccessToken: credentials.accessToken },
        {
          onSuccess() {
            // An itsme account may bring a verified name and another address.
            void refreshAgain(() => refreshVerifications(client), connectionName === 'Itsme' ? ITSME_PAUSES_MS : [])
            showToast(
              translate('profile.settings.socialAccounts.linkSocialAccountSuccessMessage', { provider }),
              'success',
            )
          },
        },
      )
    },
    onError(error) {
      logIdentityFailure('Linking failed:', error)
      showToast(translate('common.somethingWentWrongErrorMessage'), 'error')
    },
  })
  return { linkSocialAccount, linking: isRunning ? authorizing : undefined }
}
