/** Which page of the identity provider opens first. */
export const Auth0ScreenHint = {
  Login: 'login',
  Signup: 'signup',
  ForgotPassword: 'forgot-password',
  /** Attaches another login to the current account. */
  Link: 'link',
  SyncAddress: 'sync-address',
} as const
export type Auth0ScreenHint = (typeof Auth0ScreenHint)[keyof typeof Auth0ScreenHint]
