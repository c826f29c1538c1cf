/** The app's analytics at its operator's console. */
export type Analytics = {
  setUserId: (id: string | null) => void
  setUserProperty: (name: string, value: string) => void
  logEvent: (name: string, parameters: Record<string, unknown>) => void
}
