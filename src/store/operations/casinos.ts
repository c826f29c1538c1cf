import { read } from '@/store/operation'
import type { CasinoLocation } from '@/store/records/casinos'

export const casinos = {
  GetCasinos: read('/casino').answer<CasinoLocation[]>(),
  GetCasinosV2: read('/casino/v2').query<Record<string, never>>().answer<unknown>(),
}
