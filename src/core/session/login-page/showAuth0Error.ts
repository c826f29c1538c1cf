import { uncapitalize } from '@/base/format/uncapitalize'
import { openFromSheet } from '@/core/links/openFromSheet'
import { useToasts } from '@/design-system/toasts/useToasts'
import { findTextKey, translate } from '@/i18n/useTranslation'
import { toIdentityProviderType } from './connections'

/** The token with which a login can be linked to the account that it clashes with. */
export const CLASH_DETECTED_REGEX = /CLASH_DETECTED:(.+?)$/
export const ERROR_CAUSE_REGEX = /CAUSE:\s*([a-zA-Z0-9]+)/

/** Of the message why a login was refused, or has ended. */
export const LOGIN_TOAST_ID = 'LoginRefused'
/** Enough to read why an account is locked, and to choose the way to help. */
const REFUSAL_MS = 10_000

/** Tells why a login was refused. One that the player broke off has no cause, and a clash has a screen of its own. */
export function showAuth0Error({ message }: Error, connectionName: string) {
  if (CLASH_DETECTED_REGEX.test(message)) return
  const cause = ERROR_CAUSE_REGEX.exec(message)?.[1]
  const refusal = findTextKey('common.auth0PortalLoginUnauthorizedType', cause)
  const key = refusal ?? findTextKey('common.auth0ApiErrorType', cause)
  const provider = translate(`common.identityProviderType.${uncapitalize(toIdentityProviderType(connectionName))}`)
  if (!key) return
  const { show } = useToasts.getState()
  const help = { label: translate('profile.helpButton'), onPress: () => openFromSheet('HelpOverview') }
  show(
    { description: translate(key, { provider }) },
    { type: 'error', id: LOGIN_TOAST_ID, ...(refusal && { duration: REFUSAL_MS, action: help }) },
  )
}
