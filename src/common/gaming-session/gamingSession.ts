import type { Refusal } from '@/i18n/getRefusalText'
import type { ActiveDgojGamingSession, DgojGamingSessionState } from '@/store/operations/gaming-sessions'

type Active = ActiveDgojGamingSession | null | undefined

/** Why a session could not start or end. */
export const GAMING_SESSION_REFUSAL: Refusal = {
  group: 'actionSheets.gamingSessionOverview.gamingSessionErrorType',
  general: 'actionSheets.gamingSessionOverview.gamingSessionErrorType.genericError',
}

/** What a player is told during a session has an id that begins so. After the end it would be wrong. */
export const SESSION_NEWS_ID = 'GamingSession-'

/** The back end gives a session no id of its own. */
export const getSessionId = ({ deviceId, initialState }: ActiveDgojGamingSession) =>
  `${initialState?.startDateTime}/${deviceId}`

/** When the session's time limit passes; never without a session or a limit. */
export function getSessionEndMs(active: Active) {
  const { startDateTime } = active?.initialState ?? {}
  const { timeLimit } = active?.restrictions ?? {}
  return startDateTime && timeLimit ? (startDateTime + timeLimit) * 1000 : Infinity
}

/** Whether the session's time limit has passed. */
export const isSessionOver = (active: Active, now: number) => getSessionEndMs(active) < now

/** Rounds to whole cents. Sums of cents are slightly inexact, which would show as a loss of 0. */
export const toCents = (amount: number) => Math.round(amount * 100) / 100 || 0

/** How a session stands. Without one everything is 0. */
export function getSessionFigures(active: Active, state: DgojGamingSessionState | undefined, now: number) {
  const { timeLimit = 0, lossLimit = 0, notificationPeriod = 0 } = active?.restrictions ?? {}
  const { amountBet = 0, amountWon = 0 } = state ?? {}
  const startTime = active?.initialState?.startDateTime ?? 0
  const endTime = startTime + timeLimit
  const secondsLeft = Math.trunc(endTime - now / 1000)
  const isLimitUnknown = !!active && active.restrictions?.lossLimit === undefined
  return {
    amountBet,
    amountWon,
    notificationPeriod,
    /** Unix seconds, as is the end. */
    startTime,
    endTime,
    sessionBalance: toCents(amountWon - amountBet),
    remainingAmount: isLimitUnknown ? undefined : toCents(lossLimit - amountBet + amountWon),
    lossPercentage: lossLimit ? ((amountBet - amountWon) / lossLimit) * 100 : 0,
    timePercentage: timeLimit ? ((timeLimit - secondsLeft) / timeLimit) * 100 : 0,
  }
}
