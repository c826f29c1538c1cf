import { read, write } from '@/store/operation'
import type { UnixSeconds } from '@/store/records/common'

/** The bounds that a Spanish player sets for a stretch of play. */
export type DgojGamingSessionRestrictions = {
  /** Seconds. */
  timeLimit: number
  /** Seconds between two summaries during play. */
  notificationPeriod: number
  lossLimit: number
  /** Seconds after the end during which no new session may start; travels as the text of the player's choice. */
  nextSessionRestriction?: number
}

export type DgojGamingSessionOverview = {
  dgojGamingSessionOverview?: {
    /** Null: no session runs. Absent: not yet known. */
    active?: ActiveDgojGamingSession | null
    previous?: PreviousDgojGamingSession
  }
}

export type ActiveDgojGamingSession = {
  /** The device that started the session; games run on no other. */
  deviceId: string
  initialState?: { startDateTime: UnixSeconds }
  restrictions?: DgojGamingSessionRestrictions
}

export type PreviousDgojGamingSession = {
  currentState?: DgojGamingSessionState
  endBalance: number
  endDate: UnixSeconds
  restrictions?: DgojGamingSessionRestrictions
}

/** The money of a session since its start; absent counts as 0. */
export type DgojGamingSessionState = {
  amountBet?: number
  amountWon?: number
}

export const gamingSessions = {
  GetActiveGamingSession: read('/gaming-sessions/active').answer<DgojGamingSessionOverview>(),
  GetActiveGamingSessionState: read('/gaming-sessions/current-state').answer<DgojGamingSessionState | ''>(),
  InitializeGamingSession: write('POST', '/gaming-sessions/initialize').body<{
    dgojGamingSessionRestrictions: DgojGamingSessionRestrictions
  }>(),
  TerminateGamingSession: write('POST', '/gaming-sessions/terminate'),
}
