import { formatDuration } from 'date-fns/formatDuration'
import { useEffect, useEffectEvent, useRef } from 'react'
import { usePollCurrentGamingSession } from '@/common/gaming-session/usePollCurrentGamingSession'
import { format } from '@/core/base/format/format'
import { toDuration } from '@/core/base/format/formatDuration'
import { useLocale } from '@/core/base/format/useLocale'
import { useAppLanguage } from '@/core/base/language/useAppLanguage'
import { navigationRef } from '@/core/links/navigationRef'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { useTranslation } from '@/i18n/useTranslation'
import { getDueMessages, type Message, type Told, WARNING_THRESHOLD } from './gamingSessionMessages'

/** Tells a player during play how the gaming session goes, and warns before it ends. */
export function useGamingSessionNotifications() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const locale = useLocale()
  const session = usePollCurrentGamingSession()
  const { startTime, amountBet, amountWon, now } = session
  const told = useRef<Told>(undefined)

  function getText(message: Message) {
    const threshold = { limitPercentage: WARNING_THRESHOLD }
    switch (message) {
      case 'lastMinute':
        return t('common.notifications.gamingSession.lessThanAMinuteLeftToast')
      case 'loss':
        return t('common.notifications.gamingSession.balanceLossLimitToast', threshold)
      case 'time':
        return t('common.notifications.gamingSession.timeSpentLimitToast', threshold)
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
    const answer = getDueMessages(session, told.current, now)
    told.current = answer.told
    for (const message of answer.due)
      showPlayerToast({ description: getText(message), type: 'info', id: `GamingSession-${message}` })
  })
  useEffect(() => tell(), [now])
}
