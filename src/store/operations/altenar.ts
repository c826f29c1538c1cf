import { read } from '@/store/operation'

/** The sportsbook partner's answer to its bet-cards address; it owns the records handed on unread. */
export type SportsData = {
  betCards?: BetCard[]
  odds?: ({ id: number } & Record<string, unknown>)[]
  events?: SportsDataEvent[]
  markets?: { oddIds?: number[] }[]
  sports?: SportsDataRecord[]
  categories?: SportsDataRecord[]
  champs?: SportsDataRecord[]
  competitors?: SportsDataRecord[]
}

export type SportsDataRecord = { id: number } & Record<string, unknown>

export type BetCard = {
  odds?: { selectionId: number }[]
  eventIds?: number[]
  /** The odd before the boost. */
  price?: number
  /** The boosted odd. */
  boostInfo?: { price?: number }
}

export type SportsDataEvent = {
  id: number
  sportId?: number
  catId?: number
  champId?: number
  competitorIds?: number[]
}

export const altenar = {
  /** Handed to the sportsbook widget as it comes. */
  GetToken: read('/altenar/gettoken').foreign().answer<unknown>(),
  GetAltenarToken: read('/altenar/getaltenartoken').answer<unknown>(),
  /** The partner's answer comes parsed or as text that holds JSON. */
  GetSportsData: read('/altenar/getsportsdata').foreign().query<{ path: string }>().answer<SportsData | string>(),
}
