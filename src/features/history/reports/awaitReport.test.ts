import type { AnnualUserReport } from '@/store/operations/account'
import { awaitReport } from './awaitReport'

const unfinished: AnnualUserReport = { year: 2025 }
const finished: AnnualUserReport = { year: 2025, initialBalance: 10 }

/** Answers in turn; the last one stands for all that follow. */
const answers = (...all: (AnnualUserReport | '' | Error)[]) =>
  jest.fn(async () => {
    const answer = all.length > 1 ? all.shift()! : all[0]!
    if (answer instanceof Error) throw answer
    return answer
  })

/** Tells the outcome, and after how many milliseconds it came. */
function start(create: jest.Mock, read: jest.Mock, isOpen = () => true) {
  const outcome = jest.fn()
  const startedAt = Date.now()
  const tell = (result: unknown) => outcome(result, Date.now() - startedAt)
  awaitReport({ create, read, isReady: report => 'initialBalance' in report, isOpen }).then(tell, () => tell('failed'))
  return outcome
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const lost = new Error('lost')

test.each([
  { about: 'made at once', create: answers(finished), read: answers(lost), afterMs: 0, outcome: finished, reads: 1 },
  {
    about: 'read later',
    create: answers(unfinished),
    read: answers(lost, '', unfinished, finished),
    afterMs: 15_000,
    outcome: finished,
    reads: 4,
  },
  { about: 'refused', create: answers(lost), read: answers(unfinished), afterMs: 0, outcome: 'failed', reads: 1 },
  {
    about: 'never ready',
    create: answers(unfinished),
    read: answers(unfinished),
    afterMs: 30_000,
    outcome: undefined,
    reads: 6,
  },
])('a report that is $about', async ({ create, read, afterMs, outcome, reads }) => {
  const result = start(create, read)
  await jest.advanceTimersByTimeAsync(90_000)
  expect(result.mock.calls).toEqual([[outcome, afterMs]])
  // Once it is over, nobody asks any more.
  expect(read).toHaveBeenCalledTimes(reads)
  expect(create).toHaveBeenCalledTimes(1)
})

test('a player who has left is not asked for any more, but an answer on its way still counts', async () => {
  let isOpen = true
  let answer: (report: AnnualUserReport) => void
  const create = jest.fn(() => new Promise<AnnualUserReport>(resolve => (answer = resolve)))
  const read = answers(unfinished)
  const result = start(create, read, () => isOpen)
  isOpen = false
  await jest.advanceTimersByTimeAsync(12_000)
  expect(read).toHaveBeenCalledTimes(1)
  answer!(finished)
  await jest.advanceTimersByTimeAsync(0)
  expect(result).toHaveBeenCalledWith(finished, 12_000)
})

test('it is over soon after the player has left', async () => {
  const result = start(answers(unfinished), answers(unfinished), () => false)
  await jest.advanceTimersByTimeAsync(0)
  expect(result).toHaveBeenCalledWith(undefined, 0)
})
