import { SESSION_TIMER_REGION } from '@/base/constants'
import { formatDateTime } from '@/base/format/formatDateTime'
import { toScriptValue } from '@/base/pageValues'
import { brand } from '@/brands/brand'
import type { UnixSeconds } from '@/store/records/common'
import { CURRENT_TIME_ID, LAST_LOGIN_TIME_ID, SESSION_START_TIME_ID } from './pageElements'

export type SessionTimes = {
  isLoggedIn: boolean
  locale: string
  sessionStartTime?: UnixSeconds
  lastLogoutTime?: UnixSeconds
}

export function buildSessionTimerScript({ isLoggedIn, locale, sessionStartTime, lastLogoutTime }: SessionTimes) {
  if (!brand.hasSportsbookTimer) return ''
  const { locale: code, timeZone } = SESSION_TIMER_REGION ?? { locale, timeZone: undefined }
  // On a first visit there is no earlier one to tell of, so the bar tells when this one began.
  const lastTime = lastLogoutTime ?? sessionStartTime
  const lastTimeText = lastTime ? formatDateTime(lastTime * 1000, code, { timeZone }) : '-'
  return `
const session = ${toScriptValue({ isLoggedIn, sessionStartTime, lastTimeText, timeZone })}

function showSessionTime(id, text) {
  const element = document.getElementById(id)
  if (!element) return
  element.parentElement.style.display = session.isLoggedIn ? 'flex' : 'none'
  element.textContent = text
}

setInterval(() => {
  const now = new Date(Date.now() + clockBehindMs)
  const seconds = Math.floor(Math.abs(now / 1000 - session.sessionStartTime))
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
  const duration = parts.map(part => String(part).padStart(2, '0')).join(':')

  document.getElementById('${CURRENT_TIME_ID}').textContent = now.toLocaleTimeString('en-GB', { timeZone: session.timeZone })
  showSessionTime('${SESSION_START_TIME_ID}', session.sessionStartTime ? duration : '-')
  showSessionTime('${LAST_LOGIN_TIME_ID}', session.lastTimeText)
}, 1000)
`
}
