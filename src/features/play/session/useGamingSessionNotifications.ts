import { formatDuration } from 'date-fns/formatDuration'
import { useEffect, useEffectEvent } from 'react'
import { format } from '@/base/format/format'
import { toDuration } from '@/base/format/formatDuration'
import { SESSION_NEWS_ID } from '@/common/gaming-session/gamingSession'
import { usePollCurrentGamingSession } from '@/common/gaming-session/usePollCurrentGamingSession'
import { navigationRef } from '@/core/links/navigationRef'
import { playerNotes } from '@/core/session/playerNotes'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { getDueMessages, type Message, type Told, WARNING_THRESHOLD } from './gamingSessionMessages'

/** The figures are read each second. Older ones have missed an answer, or the phone slept. */
const FRESH_MS = 5000

/** The next game in the same session goes on with what has been told, also after a restart of the app. */
const TOLD = 'gamingSessionMessages'
const LONGEST_SESSION_MS = 24 * 3_600_000

/** Tells a player during play how the gaming session goes, and warns before it ends. */
export function useGamingSessionNotifications() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const locale = useLocale()
  const session = usePollCurrentGamingSession()
  const { startTime, amountBet, amountWon, now, readAtMs } = session

  function getText(message: Message) {
    switch (message) {
      case 'lastMinute':
        return t('common.notifications.gamingSession.lessThanAMinuteLeftToast')
      case 'loss':
        return t('common.notifications.gamingSession.balanceLossLimitToast', { limitPercentage: WARNING_THRESHOLD })
      case 'lossLimit':
        return t('common.notifications.gamingSession.balanceLossLimitToast', { limitPercentage: 100 })
      case 'time':
        return t('common.notifications.gamingSession.timeSpentLimitToast', { limitPercentage: WARNING_THRESHOLD })
      case 'summary':
        return t('common.notifications.gamingSession.gamingSessionSummaryToast', {
          time: formatDuration(toDuration(now - startTime * 1000), { locale }),
          amountBet: format(amountBet, appLanguage),
          amountWon: format(amountWon, appLanguage),
        })
    }
  }

  const tell = useEffectEvent(() => {
    // Nobody reads them during the question whether the player is still there, whose title they would cover.
    if (!startTime || navigationRef.getCurrentRoute()?.name === 'InactivityFormSheet') return
    const before = playerNotes.read<Told>(TOLD, LONGEST_SESSION_MS)
    const { due, told } = getDueMessages({ ...session, isFresh: Date.now() - readAtMs < FRESH_MS }, before, now)
    if (due.length || before?.startTime !== startTime) playerNotes.write(TOLD, told)
    for (const message of due) {
      // The graver warning of losses takes the place of the other.
      const id = `${SESSION_NEWS_ID}${message === 'lossLimit' ? 'loss' : message}`
      showPlayerToast({ description: getText(message), type: 'info', id })
    }
  })
  useEffect(() => tell(), [now])
}
