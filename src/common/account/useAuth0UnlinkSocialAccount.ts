import type { EIdentityProviderType } from '@/base/enums'
import { uncapitalize } from '@/base/format/uncapitalize'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useIdentityStore } from '@/login/identity'
import { useUnlinkSocialConnectionHook } from '@/store/api/auth0'
import { RefusalError } from '@/store/outage'
import { logIdentityFailure, refreshIdentity } from './refreshIdentity'

type LinkedAccount = { identityProvider: EIdentityProviderType; identityUserId?: string }

/** Takes a linked login off the account. */
export function useAuth0UnlinkSocialAccount() {
  const { t } = useTranslation()
  const unlink = useUnlinkSocialConnectionHook()

  const { run, isRunning } = useWrite({
    changes: ['socialAccounts'],
    async run({ identityProvider, identityUserId }: LinkedAccount) {
      if (!identityUserId) throw new RefusalError('The account is not among those that are linked')
      await unlink({ identityProvider, identityUserId })
    },
    lookUp: {
      async find({ identityUserId }) {
        await refreshIdentity()
        const { identities } = useIdentityStore.getState().user ?? {}
        return !!identities?.every(({ user_id }) => user_id !== identityUserId)
      },
    },
    toastId: 'UnlinkSocialAccountToast',
    success: (_, { identityProvider }) =>
      t('profile.settings.socialAccounts.disconnectSuccessMessage', {
        identityProviderName: t(`common.identityProviderType.${uncapitalize(identityProvider)}`),
      }),
    refusal: { group: 'common.auth0ApiErrorType', general: 'profile.settings.socialAccounts.disconnectErrorMessage' },
    // The list of linked accounts follows the player's claims.
    refresh: () => refreshIdentity().catch(error => logIdentityFailure('Refresh after unlinking failed:', error)),
  })

  const unlinkSocialConnection = (identityProvider: EIdentityProviderType, identityUserId?: string) =>
    run({ identityProvider, identityUserId })
  return { unlinkSocialConnection, isPending: isRunning }
}
