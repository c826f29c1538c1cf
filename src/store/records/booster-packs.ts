/** Admits the app to the separate booster-pack back end. */
export type BoosterPackToken = {
  token?: string
}
