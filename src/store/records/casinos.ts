/** A gaming hall at which a withdrawal can be collected. */
export type CasinoLocation = {
  casinoId: string
  name: string
}
