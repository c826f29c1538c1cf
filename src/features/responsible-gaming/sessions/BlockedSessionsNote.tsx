import { Note } from '@/design-system/components/Note'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetPreviousGamingSession } from './useGetPreviousGamingSession'

/** Tells a player who has blocked new gaming sessions until when. */
export function BlockedSessionsNote() {
  const { t } = useTranslation()
  const date = useFormatMoment()(useGetPreviousGamingSession().blockedUntilSeconds)
  return date && <Note variant="warning" description={t('actionSheets.gamingSession.blockedUntil', { date })} />
}
