import { SESSION_TIMER_REGION } from '@/core/base/constants'
import { toScriptValue } from '@/core/base/pageValues'
import { config } from '@/platform/config'
import type { UnixSeconds } from '@/store/records/common'
import { CURRENT_TIME_ID, LAST_LOGIN_TIME_ID, SESSION_START_TIME_ID } from './pageElements'

/** The brands whose licence wants the time of day and of play in view. Elsewhere nothing would ever move the clock. */
export const HAS_SESSION_TIMER = ['VelmoraNL', 'DravenaES'].includes(config.TENANT_NAME)

export type SessionTimes = {
  isLoggedIn: boolean
  locale: string
  sessionStartTime?: UnixSeconds
  lastLogoutTime?: UnixSeconds
}

export function buildSessionTimerScript({ isLoggedIn, locale, sessionStartTime, lastLogoutTime }: SessionTimes) {
  if (!HAS_SESSION_TIMER) return ''
  const region = SESSION_TIMER_REGION ?? { locale }
  // On a first visit there is no earlier one to tell of, so the bar tells when this one began.
  const lastTime = lastLogoutTime ?? sessionStartTime
  return `
const session = ${toScriptValue({ isLoggedIn, sessionStartTime, lastTime, ...region })}
const twoDigits = names => ({ ...Object.fromEntries(names.map(name => [name, '2-digit'])), timeZone: session.timeZone, hourCycle: 'h23' })

function showSessionTime(id, text) {
  const element = document.getElementById(id)
  if (!element) return
  element.parentElement.style.display = session.isLoggedIn ? 'flex' : 'none'
  element.textContent = text
}

setInterval(() => {
  const now = new Date()
  const seconds = Math.floor(Math.abs(now / 1000 - session.sessionStartTime))
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
  const duration = parts.map(part => String(part).padStart(2, '0')).join(':')
  const lastTime = new Date(session.lastTime * 1000)

  document.getElementById('${CURRENT_TIME_ID}').textContent = now.toLocaleTimeString(
    session.locale,
    twoDigits(['hour', 'minute', 'second']),
  )
  showSessionTime('${SESSION_START_TIME_ID}', session.sessionStartTime ? duration : '-')
  showSessionTime(
    '${LAST_LOGIN_TIME_ID}',
    session.lastTime
      ? lastTime.toLocaleString(session.locale, { ...twoDigits(['day', 'month', 'hour', 'minute']), year: 'numeric' })
      : '-',
  )
}, 1000)
`
}
