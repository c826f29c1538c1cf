export type Credentials = { accessToken: string; idToken: string; expiresAt: number; scope?: string }

type AuthorizeRequest = { scope: string; audience: string; parameters: Record<string, string> }

/** The identity provider's client. It keeps the credentials on the device and renews them. */
export type IdentityProvider = {
  /**
   * The stored credentials, renewed if need be; nothing when none are stored or renewal is refused. Throws without a
   * connection. Whatever was stored or cleared meanwhile, a renewal stores what it gets.
   */
  getCredentials: (request: {
    scope?: string
    parameters?: Record<string, string>
    forceRefresh?: boolean
  }) => Promise<Credentials | undefined>
  /** Shows the provider's page in the system browser; missing where no such browser can come back to the app. */
  authorize?: (request: AuthorizeRequest) => Promise<Credentials | undefined>
  /** What that page has led to if Android has ended the app meanwhile; nothing if there is no answer. */
  resume?: () => Promise<Credentials | undefined>
  /** Where the provider's page leads when it is done. */
  redirectUri: string
  /** Turns the code of a finished page into credentials. */
  exchange: (answer: { code: string; verifier: string }) => Promise<Credentials>
  /** Keeps what a page has led to. */
  saveCredentials: (credentials: Credentials) => Promise<void>
  clearCredentials: () => Promise<void>
}
