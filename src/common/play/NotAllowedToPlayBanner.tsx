import type { NavigationContextKind } from '@/base/NavigationContextKind'
import { useTranslation } from '@/i18n/useTranslation'
import { NotAllowedToPlayReason } from './NotAllowedToPlayReason'
import { NotAllowedToPlayReasonList } from './NotAllowedToPlayReasonList'
import { PlayBanner } from './PlayBanner'
import { useReasonsNotAllowedToPlay } from './useReasonsNotAllowedToPlay'

/** Tells a player who may not play why, and what to do about it. */
export function NotAllowedToPlayBanner({ context }: { context?: NavigationContextKind }) {
  const { t } = useTranslation()
  const { isAllowedToPlay, reasonsNotAllowedToPlay: reasons = [], reason } = useReasonsNotAllowedToPlay(context)
  if (isAllowedToPlay !== false) return null

  return (
    <PlayBanner variant="error" message={t('games.notAllowedToPlayErrorMessage', { reason })}>
      {reasons.length > 1 ? (
        <NotAllowedToPlayReasonList reasons={reasons} />
      ) : (
        <NotAllowedToPlayReason reason={reasons[0]} reasonLabel={reason} />
      )}
    </PlayBanner>
  )
}
