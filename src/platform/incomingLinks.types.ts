export type IncomingLinks = {
  /** The address that opened the app, if one did. */
  getInitialUrl: () => Promise<string | null>
  /** Addresses that are opened while the app runs. */
  onUrl: (listener: (url: string) => void) => () => void
}
