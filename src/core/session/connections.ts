/** Social connections by the name they have at the identity provider, with the name that texts use. */
const socialConnections = {
  Itsme: 'ItsMe',
  apple: 'Apple',
  facebook: 'Facebook',
  'google-oauth2': 'Google',
  snapchat: 'Snapchat',
  twitter: 'Twitter',
} as const

export const AUTH0_SOCIAL_CONNECTIONS = Object.keys(socialConnections) as (keyof typeof socialConnections)[]

export const isSocialConnection = (name?: string): name is keyof typeof socialConnections =>
  AUTH0_SOCIAL_CONNECTIONS.includes(name as keyof typeof socialConnections)

export const toIdentityProviderType = (name?: string) =>
  isSocialConnection(name) ? socialConnections[name] : 'Database'
