import { read } from '@/store/operation'
import type { SportsData } from '@/store/records/altenar'

export const altenar = {
  /** Handed to the sportsbook widget as it comes. */
  GetToken: read('/altenar/gettoken').answer<unknown>(),
  GetAltenarToken: read('/altenar/getaltenartoken').answer<unknown>(),
  /** The partner's answer comes parsed or as text that holds JSON. */
  GetSportsData: read('/altenar/getsportsdata').query<{ path: string }>().answer<SportsData | string>(),
}
