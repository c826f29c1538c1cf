/** The root of the service, which gets the player's session: only an encrypted address, or one on this machine. */
export function getFusionUrl(address?: string) {
  if (!address || !URL.canParse(address)) return undefined
  const { protocol, hostname, username, password, origin, pathname } = new URL(address)
  const isSafe = protocol === 'https:' || (protocol === 'http:' && hostname === 'localhost')
  return isSafe && !username && !password ? origin + pathname.replace(/\/+$/, '') : undefined
}
