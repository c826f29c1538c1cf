type Properties = Record<string, string | number | boolean>

export type ProductAnalytics = {
  screen: (name: string) => void
  capture: (event: string, properties?: Properties) => void
  identify: (id: string) => void
  /** Forgets the player; the installation stays known. */
  reset: () => void
}
