export type Device = {
  /** Stays the same for this installation. */
  id: string
  userAgent: string
  /** "Handset", "Tablet", "Desktop", "Tv", "GamingConsole" or "unknown". */
  kind: string
  isEmulator: boolean
  /** The store or program that installed the app. */
  installSource: string
  /** The code of the language that the player has chosen for the device. */
  language: string
  readonly appearance: 'dark' | 'light'
}
