import type { MicroblinkSubmitAnswer } from '@/store/operations/microblink'
import { advanceScan, idleScan, type ScanEvent, type ScanStep } from './scanPhases'

const result = { firstInputImage: 'front' }
const started: ScanEvent = { type: 'started' }
const created: ScanEvent = { type: 'created', attempt: 1, sessionId: 'one' }
const captured: ScanEvent = { type: 'captured', result }
const refused = (reason?: string, attempt = 1): ScanEvent => ({ type: 'createFailed', attempt, reason })
const uninitialised = (attempt = 1): ScanEvent => ({ type: 'initialiseFailed', attempt })
const judged = (verdict?: MicroblinkSubmitAnswer['result'], attempt = 1): ScanEvent => ({
  type: 'judged',
  attempt,
  answer: { result: verdict },
})
const broken: ScanEvent = { type: 'sdkError', error: 'NoCamera: none', isFatal: true }
const wrongDocument: ScanEvent = { type: 'sdkError', error: 'DisallowedClass: no', isFatal: false }

const toText = (step: ScanStep) => {
  if (step.type === 'show') return [step.phase, ...(step.errorMessages ?? [])].join(' ')
  if (step.type === 'log') return `log ${step.error}`
  return step.type === 'create' ? step.type : `${step.type} ${step.sessionId}`
}

test.each<[string, ScanEvent[], string, string[]]>([
  [
    'an accepted document',
    [started, created, captured, judged({ outcome: 'Accepted' })],
    'accepted',
    ['create', 'initialise one', 'verifying', 'submit one', 'accepted'],
  ],
  [
    'a review by the staff',
    [started, created, captured, judged({ outcome: 'ManualReview' })],
    'accepted',
    ['accepted'],
  ],
  [
    'a new scan with its reasons',
    [started, created, captured, judged({ outcome: 'Retry', processingError: 'X', apiMessages: ['A', 'B'] })],
    'retry',
    ['retry X A B'],
  ],
  ['a refused document', [started, created, captured, judged({ outcome: 'Rejected' })], 'rejected', ['rejected']],
  ['no verdict', [started, created, captured, judged()], 'failed', ['failed']],
  ['an unknown verdict', [started, created, captured, judged({ outcome: 'Perhaps' })], 'failed', ['failed']],
  ['a refused submission', [started, created, captured, { type: 'submitFailed', attempt: 1 }], 'failed', ['failed']],
  ['a lost submission', [started, created, captured, { type: 'submitLost', attempt: 1 }], 'lost', ['lost']],
  ['no attempts left', [started, refused('MaxAttemptsReached')], 'max-attempts', ['max-attempts']],
  ['no session', [started, refused()], 'session-error', ['session-error']],
  ['a session that does not begin', [started, created, uninitialised()], 'session-error', ['session-error']],
  ['two failures of one start', [started, broken, refused()], 'init-error', ['create', 'init-error']],
  [
    'a new start after a failed one',
    [started, broken, started, refused(undefined, 2)],
    'session-error',
    ['create', 'session-error'],
  ],
  [
    'errors before the session',
    [started, wrongDocument, created, wrongDocument],
    'scanning',
    ['create', 'initialise one', 'log DisallowedClass: no', 'log DisallowedClass: no'],
  ],
  [
    'a document before the session',
    [started, captured, captured, created],
    'verifying',
    ['create', 'initialise one', 'verifying', 'submit one'],
  ],
  [
    'a document of an attempt that is over',
    [started, captured, started, { ...created, attempt: 2 }],
    'scanning',
    ['create', 'initialise one'],
  ],
  [
    'late answers of an earlier attempt',
    [started, started, created, uninitialised(), refused()],
    'scanning',
    ['create'],
  ],
  ['answers after the player has left', [started, captured, { type: 'left' }, created], 'scanning', ['create']],
  ['a session that ends while scanning', [started, created, { type: 'expired' }, captured], 'expired', ['expired']],
  ['a session that ends too late', [started, created, captured, { type: 'expired' }], 'verifying', ['submit one']],
  ['the scanner closed', [started, created, { type: 'cancelled' }], 'scanning', ['cancel one']],
  ['the scanner closed before the session', [started, { type: 'cancelled' }], 'scanning', ['create']],
])('%s', (_, events, phase, lastSteps) => {
  let scan = idleScan
  const steps = events.flatMap(event => {
    const [next, more] = advanceScan(scan, event)
    scan = next
    return more.map(toText)
  })
  expect(scan.phase).toBe(phase)
  expect(steps.slice(-lastSteps.length)).toEqual(lastSteps)
})
