import { setClock } from '@/core/base/time/clock'
import type { ActiveDgojGamingSession } from '@/store/operations/gaming-sessions'
import { endExpiredSession } from './endExpiredSession'

const HOUR = 3_600_000

test.each([
  { title: 'ends once its time is over', startedHoursAgo: 1.5, times: 1 },
  { title: 'goes on if only the clock of the phone had jumped', startedHoursAgo: 0.5, times: 0 },
])('a session $title', async ({ startedHoursAgo, times }) => {
  const backEndNow = Date.now()
  jest.spyOn(Date, 'now').mockReturnValue(backEndNow + HOUR)
  const active = {
    deviceId: `${startedHoursAgo}`,
    initialState: { startDateTime: Math.floor((backEndNow - startedHoursAgo * HOUR) / 1000) },
    restrictions: { timeLimit: 3600 },
  } as ActiveDgojGamingSession
  const terminate = jest.fn(async () => undefined)
  const readActive = async () => {
    setClock(new Date(backEndNow).toUTCString())
    return active
  }

  await endExpiredSession(active, { readActive, terminate, onFailure: jest.fn() })
  expect(terminate).toHaveBeenCalledTimes(times)
  jest.restoreAllMocks()
  setClock(new Date().toUTCString())
})
