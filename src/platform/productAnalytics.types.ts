type Properties = Record<string, string | number | boolean>

export type ProductAnalytics = {
  screen: (name: string) => unknown
  capture: (event: string, properties?: Properties) => unknown
  identify: (id: string) => unknown
  /** Forgets the player; the installation stays known. */
  reset: () => unknown
}
