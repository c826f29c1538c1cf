import { uncapitalize } from '@/core/base/uncapitalize'
import { useToasts } from '@/design-system/toasts/useToasts'
import { getRefusalText } from '@/i18n/getRefusalText'
import { translate } from '@/i18n/useTranslation'
import { useUnlinkSocialConnection } from '@/store/api/auth0'
import type { EIdentityProviderType } from '@/store/enums'
import { logIdentityFailure, refreshIdentity } from './refreshIdentity'

/** The list of linked accounts follows the player's claims; the outcome is told even when these could not be read anew. */
async function report(description: string, type: 'success' | 'error') {
  await refreshIdentity().catch(error => logIdentityFailure('Refresh after unlinking failed:', error))
  useToasts.getState().show({ description }, { type, id: 'UnlinkSocialAccountToast' })
}

/** Takes a linked login off the account. */
export function useAuth0UnlinkSocialAccount() {
  const { mutateAsync, ...state } = useUnlinkSocialConnection({
    mutation: {
      onSuccess: (_, { data }) => {
        const identityProviderName = translate(`common.identityProviderType.${uncapitalize(data.identityProvider)}`)
        return report(
          translate('profile.settings.socialAccounts.disconnectSuccessMessage', { identityProviderName }),
          'success',
        )
      },
      onError: error =>
        report(
          getRefusalText((error as { type?: unknown } | undefined)?.type, {
            group: 'common.auth0ApiErrorType',
            general: 'profile.settings.socialAccounts.disconnectErrorMessage',
          }),
          'error',
        ),
    },
  })

  async function unlinkSocialConnection(identityProvider?: EIdentityProviderType, identityUserId?: string) {
    if (identityProvider && identityUserId) await mutateAsync({ data: { identityProvider, identityUserId } })
    else await report(translate('profile.settings.socialAccounts.disconnectErrorMessage'), 'error')
  }
  return { ...state, unlinkSocialConnection }
}
