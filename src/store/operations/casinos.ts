import { read } from '@/store/operation'

/** A gaming hall at which a withdrawal can be collected. */
export type CasinoLocation = {
  casinoId: string
  name: string
}

export const casinos = {
  GetCasinos: read('/casino').list<CasinoLocation>(),
  GetCasinosV2: read('/casino/v2').query<Record<string, never>>().answer<unknown>(),
}
