import type { MicroblinkResult } from '@/platform/documentScanner.types'
import type { MicroblinkSubmitAnswer } from '@/store/operations/microblink'

/** After `lost` nobody knows yet whether the document has arrived. */
export type MicroblinkScanPhase = 'scanning' | 'verifying' | 'accepted' | 'lost' | MicroblinkResultPhase
/** Phases that end an attempt and tell the player why. */
export type MicroblinkResultPhase = InitializationError | 'retry' | 'rejected' | 'expired' | 'failed'
type InitializationError = 'init-error' | 'session-error' | 'max-attempts'

const isInitializationError = (phase: MicroblinkScanPhase): phase is InitializationError =>
  phase === 'init-error' || phase === 'session-error' || phase === 'max-attempts'

export type Scan = {
  phase: MicroblinkScanPhase
  /** Counts the starts: answers to an earlier one mean nothing any more. */
  attempt: number
  /** Absent until the back end has opened a session for this attempt. */
  sessionId?: string
  /** What waits for the session: errors of the scanner, and a document that was quicker than the back end. */
  sdkErrors: string[]
  result?: MicroblinkResult
}

export type ScanEvent =
  | { type: 'started' | 'left' | 'cancelled' | 'expired' }
  | { type: 'captured'; result: MicroblinkResult }
  | { type: 'sdkError'; error: string; isFatal: boolean }
  | { type: 'created'; attempt: number; sessionId: string }
  | { type: 'createFailed'; attempt: number; reason: unknown }
  | { type: 'initialiseFailed' | 'submitFailed' | 'submitLost'; attempt: number }
  | { type: 'judged'; attempt: number; answer: MicroblinkSubmitAnswer }

/** What is to be done after an event, in this order. */
export type ScanStep =
  | { type: 'create' }
  | { type: 'initialise' | 'cancel'; sessionId: string }
  | { type: 'log'; sessionId: string; error: string }
  | { type: 'submit'; sessionId: string; result: MicroblinkResult }
  | { type: 'show'; phase: Exclude<MicroblinkScanPhase, 'scanning'>; errorMessages?: string[] }

export const idleScan: Scan = { phase: 'scanning', attempt: 0, sdkErrors: [] }

/** What the back end's verdict means. Anything it does not name is a failure. */
export function resolveSubmitOutcome({ result }: MicroblinkSubmitAnswer) {
  switch (result?.outcome) {
    case 'Accepted':
    case 'ManualReview':
      return { phase: 'accepted' } as const
    case 'Retry':
    case 'Rejected': {
      const reasons = [result.processingError, ...(result.apiMessages ?? [])].filter(reason => !!reason) as string[]
      const phase = result.outcome === 'Retry' ? 'retry' : 'rejected'
      return { phase, errorMessages: reasons.length ? reasons : undefined } as const
    }
    default:
      return { phase: 'failed' } as const
  }
}

type Next = [Scan, ScanStep[]]

function goTo(scan: Scan, phase: Exclude<MicroblinkScanPhase, 'scanning'>, errorMessages?: string[]): Next {
  // A start that fails in two places has one reason to show: the first.
  if (isInitializationError(scan.phase) && isInitializationError(phase)) return [scan, []]
  return [{ ...scan, phase }, [{ type: 'show', phase, errorMessages }]]
}

function submit(scan: Scan, sessionId: string, result: MicroblinkResult): Next {
  const [next, steps] = goTo({ ...scan, result: undefined }, 'verifying')
  return [next, [...steps, { type: 'submit', sessionId, result }]]
}

function openSession(scan: Scan, sessionId: string): Next {
  const opened = { ...scan, sessionId, sdkErrors: [] }
  const steps: ScanStep[] = [
    { type: 'initialise', sessionId },
    ...scan.sdkErrors.map(error => ({ type: 'log', sessionId, error }) as const),
  ]
  if (!scan.result || scan.phase !== 'scanning') return [opened, steps]
  const [next, more] = submit(opened, sessionId, scan.result)
  return [next, [...steps, ...more]]
}

function noteSdkError(scan: Scan, error: string): Next {
  const { sessionId, sdkErrors } = scan
  return sessionId ? [scan, [{ type: 'log', sessionId, error }]] : [{ ...scan, sdkErrors: [...sdkErrors, error] }, []]
}

/** The scan of a document from one event to the next. */
export function advanceScan(scan: Scan, event: ScanEvent): Next {
  const { phase, sessionId } = scan
  if ('attempt' in event && event.attempt !== scan.attempt) return [scan, []]
  switch (event.type) {
    case 'started':
      return [{ ...idleScan, attempt: scan.attempt + 1 }, [{ type: 'create' }]]
    case 'left':
      return [{ ...idleScan, attempt: scan.attempt + 1 }, []]
    case 'created':
      return openSession(scan, event.sessionId)
    case 'createFailed':
      return goTo(scan, event.reason === 'MaxAttemptsReached' ? 'max-attempts' : 'session-error')
    case 'initialiseFailed':
      return goTo(scan, 'session-error')
    case 'sdkError': {
      const [noted, steps] = noteSdkError(scan, event.error)
      if (!event.isFatal) return [noted, steps]
      const [next, more] = goTo(noted, 'init-error')
      return [next, [...steps, ...more]]
    }
    case 'captured':
      if (phase !== 'scanning' || scan.result) return [scan, []]
      return sessionId ? submit(scan, sessionId, event.result) : [{ ...scan, result: event.result }, []]
    case 'judged': {
      const { phase: verdict, errorMessages } = { errorMessages: undefined, ...resolveSubmitOutcome(event.answer) }
      return goTo(scan, verdict, errorMessages)
    }
    case 'submitFailed':
      return goTo(scan, 'failed')
    case 'submitLost':
      return goTo(scan, 'lost')
    case 'expired':
      return phase === 'scanning' ? goTo(scan, 'expired') : [scan, []]
    case 'cancelled':
      return [scan, sessionId ? [{ type: 'cancel', sessionId }] : []]
  }
}
