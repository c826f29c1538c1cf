import type { IdentityProvider } from '../identityProvider.types'

const nothing = jest.fn<ReturnType<IdentityProvider['getCredentials']>, []>(async () => undefined)

export const identityProvider: IdentityProvider = {
  redirectUri: 'https://www.brand.example/callback',
  getCredentials: nothing,
  exchange: jest.fn(),
  saveCredentials: jest.fn(async () => {}),
  clearCredentials: jest.fn(async () => {}),
}
