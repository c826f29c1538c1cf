import { AUTH0_SOCIAL_CONNECTIONS } from '@/core/session/login-page/connections'
import type { IdentityUser } from '@/login/identity'

/** A login that belongs to the player, with what its own service tells of the player. */
export type LinkedIdentity = Partial<NonNullable<IdentityUser['identities']>[number]> & {
  profileData?: { phone_number?: string; email?: string; name?: string }
}
export type SocialConnection = (typeof AUTH0_SOCIAL_CONNECTIONS)[number]

/** The logins on offer; a debug build has them all as soon as the operator offers one. */
export function getOfferedConnections(enabled: readonly { connectionName: string }[] = [], isDebug = false) {
  const isEnabled = (name: SocialConnection) => enabled.some(({ connectionName }) => connectionName === name)
  return AUTH0_SOCIAL_CONNECTIONS.map(name => ({ name, isEnabled: isEnabled(name) })).filter(
    connection => connection.isEnabled || (isDebug && enabled.length > 0),
  )
}

/** How a player recognises a linked login. Itsme knows people by their phone. */
export function getAccountName(connection: SocialConnection, { profileData }: LinkedIdentity, user?: IdentityUser) {
  const isItsme = connection === 'Itsme'
  return (
    (isItsme && profileData?.phone_number) ||
    profileData?.email ||
    profileData?.name ||
    (isItsme && user?.phone_number) ||
    user?.email ||
    user?.name
  )
}
