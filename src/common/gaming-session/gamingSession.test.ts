import type { ActiveDgojGamingSession } from '@/store/operations/gaming-sessions'
import { getSessionFigures, isTerminationDue, type Termination } from './gamingSession'

const START = 1_800_000_000
const HOUR = 3600

const createSession = (
  more: { start?: number; device?: string; lossLimit?: number } = {},
): ActiveDgojGamingSession => ({
  deviceId: more.device ?? 'phone',
  initialState: { startDateTime: more.start ?? START },
  restrictions: { timeLimit: HOUR, notificationPeriod: 300, lossLimit: more.lossLimit ?? 100 },
})
const atSecond = (second: number) => (START + second) * 1000

const triedAtEnd: Termination = { session: `${START}/phone`, freeAtMs: atSecond(HOUR + 5) }
test.each<[string, { second: number; last?: Termination; session?: ActiveDgojGamingSession; isDue: boolean }]>([
  ['at the very end', { second: HOUR, isDue: false }],
  ['just after the end', { second: HOUR + 0.001, isDue: true }],
  ['hours later, when the phone wakes up', { second: 9 * HOUR, isDue: true }],
  ['while another caller ends it', { second: HOUR + 4, last: triedAtEnd, isDue: false }],
  ['once that has had its time', { second: HOUR + 5, last: triedAtEnd, isDue: true }],
  [
    'for the next session',
    { second: HOUR + 4, last: triedAtEnd, session: createSession({ start: START - 5 }), isDue: true },
  ],
  [
    'for another device',
    { second: HOUR + 4, last: triedAtEnd, session: createSession({ device: 'tablet' }), isDue: true },
  ],
  [
    'without a time limit',
    { second: 9 * HOUR, session: { ...createSession(), restrictions: {} as never }, isDue: false },
  ],
])('whether to end a session: %s', (_, { second, last, session = createSession(), isDue }) => {
  expect(isTerminationDue(session, last, atSecond(second))).toBe(isDue)
})

test.each([
  { bet: 30, won: 10, second: HOUR / 2, balance: -20, remaining: 80, loss: 20, time: 50 },
  { bet: 130, won: 0, second: 2 * HOUR, balance: -130, remaining: -30, loss: 130, time: 200 },
  { bet: 30, won: 0, second: 0, lossLimit: 0, balance: -30, remaining: -30, loss: 0, time: 0 },
  // Adding up amounts with cents gives such inexact sums.
  { bet: 1.2000000000000002, won: 1.2, second: 0, balance: 0, remaining: 100, loss: 0, time: 0 },
])('$bet bet and $won won after $second s', ({ bet, won, second, lossLimit, balance, remaining, loss, time }) => {
  const figures = getSessionFigures(createSession({ lossLimit }), { amountBet: bet, amountWon: won }, atSecond(second))
  expect(figures).toMatchObject({ sessionBalance: balance, remainingAmount: remaining, timePercentage: time })
  expect(figures.lossPercentage).toBeCloseTo(loss)
})

test('without a session all figures are 0', () => {
  expect(new Set(Object.values(getSessionFigures(null, undefined, atSecond(0))))).toEqual(new Set([0]))
})
