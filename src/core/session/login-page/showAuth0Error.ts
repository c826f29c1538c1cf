import { uncapitalize } from '@/core/base/format/uncapitalize'
import { useToasts } from '@/design-system/toasts/useToasts'
import { findTextKey, translate } from '@/i18n/useTranslation'
import { toIdentityProviderType } from './connections'

/** The token with which a login can be linked to the account that it clashes with. */
export const CLASH_DETECTED_REGEX = /CLASH_DETECTED:(.+?)$/
export const ERROR_CAUSE_REGEX = /CAUSE:\s*([a-zA-Z0-9]+)/

/** Tells why a login was refused. One that the player broke off has no cause, and a clash has a screen of its own. */
export function showAuth0Error({ message }: Error, connectionName: string) {
  if (CLASH_DETECTED_REGEX.test(message)) return
  const cause = ERROR_CAUSE_REGEX.exec(message)?.[1]
  const key =
    findTextKey('common.auth0PortalLoginUnauthorizedType', cause) ?? findTextKey('common.auth0ApiErrorType', cause)
  const provider = translate(`common.identityProviderType.${uncapitalize(toIdentityProviderType(connectionName))}`)
  if (key) useToasts.getState().show({ description: translate(key, { provider }) }, { type: 'error' })
}
