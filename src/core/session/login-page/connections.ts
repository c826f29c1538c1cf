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

/** These refuse to log people in on a page inside an app. */
const browserConnections = {
  facebook: /^https:\/\/(www|m)\.facebook\.com\/(v[\d.]+\/)?dialog\/oauth/,
  'google-oauth2': /^https:\/\/accounts\.google\.com\/o\/oauth2\//,
}

/** The connection whose own login page has this address, if that must open in the browser. */
export const getBrowserConnection = (url: string) =>
  Object.entries(browserConnections).find(([, address]) => address.test(url))?.[0]

export const toIdentityProviderType = (name?: string) =>
  isSocialConnection(name) ? socialConnections[name] : 'Database'
