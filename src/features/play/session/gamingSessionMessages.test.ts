import { getDueMessages, type Message, type Told } from './gamingSessionMessages'

const START = 1_800_000_000
const TIME_LIMIT = 1800
type Moment = { second: number; loss?: number; start?: number; isFresh?: boolean; due?: Message[] }

test.each<[string, number, Moment[]]>([
  [
    'time and the last minute are each told once',
    0,
    [
      { second: 1440 },
      { second: 1441, due: ['time'] },
      { second: 1442 },
      { second: 1740 },
      { second: 1741, due: ['lastMinute'] },
      { second: 1799 },
    ],
  ],
  ['nothing is said after the end', 300, [{ second: 1 }, { second: 1800, loss: 100 }, { second: 3600, loss: 100 }]],
  [
    'losses are told once near the limit and once at it',
    0,
    [
      { second: 1, loss: 80 },
      { second: 2, loss: 81, due: ['loss'] },
      { second: 3, loss: 80 },
      { second: 4, loss: 81 },
      { second: 5, loss: 79 },
      { second: 6, loss: 81 },
      { second: 7, loss: 99.9 },
      { second: 8, loss: 100, due: ['lossLimit'] },
      { second: 9, loss: 81 },
      { second: 10, loss: 130 },
    ],
  ],
  [
    'a summary comes at each period and not before, also for a game opened in between, and one for all that the phone slept through, once the figures are fresh',
    300,
    [
      { second: -1.5 },
      { second: 0 },
      { second: 290 },
      { second: 300, due: ['summary'] },
      { second: 301 },
      { second: 599 },
      { second: 1249, isFresh: false },
      { second: 1250, due: ['summary'] },
      { second: 1430 },
    ],
  ],
  [
    'the next session of a visit has messages of its own',
    300,
    [
      { second: 1750, loss: 90, due: ['lastMinute', 'loss', 'time'] },
      { second: 1, start: START + 1800 },
      { second: 300, start: START + 1800, due: ['summary'] },
      { second: 1750, start: START + 1800, loss: 90, due: ['lastMinute', 'loss', 'time', 'summary'] },
    ],
  ],
])('%s', (_, notificationPeriod, moments) => {
  let told: Told | undefined
  for (const { second, loss = 0, start = START, isFresh = true, due = [] } of moments) {
    const session = {
      startTime: start,
      endTime: start + TIME_LIMIT,
      notificationPeriod,
      lossPercentage: loss,
      timePercentage: (second / TIME_LIMIT) * 100,
      isFresh,
    }
    const answer = getDueMessages(session, told, (start + second) * 1000)
    expect(answer.due).toEqual(due)
    told = answer.told
  }
})
