import type { EReasonNotAllowedToPlay } from '@/base/enums'
import { useGetReasonsNotAllowedToPlayLabel } from '@/common/play/useGetReasonsNotAllowedToPlayLabel'
import { useReasonNotAllowedToPlayAction } from '@/common/play/useReasonNotAllowedToPlayAction'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { isBarredFromPlay } from '@/core/account/isBarredFromPlay'
import { Button } from '@/design-system/atoms/Button'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { useTranslation } from '@/i18n/useTranslation'

type NotAllowedToPlayStateProps = {
  reasons?: EReasonNotAllowedToPlay[] | null
  refetch?: () => Promise<unknown>
  goBack: () => void
}

/** Takes the place of a game that the player may not play: why, and what can be done about it. */
export function NotAllowedToPlayState({ reasons, refetch, goBack }: NotAllowedToPlayStateProps) {
  const { t } = useTranslation()
  const reason = useGetReasonsNotAllowedToPlayLabel()(reasons)
  // A reload would urge on a player who must leave play alone. He is told once that is over.
  const isBarred = isBarredFromPlay({ isAllowedToPlay: false, reasonsNotAllowedToPlay: reasons ?? [] })
  return (
    <SafeAreaScrollView disableGutters edges={['top', 'right', 'bottom', 'left']}>
      <ErrorStateActions
        header={t('games.playGame.errorStateInformationTextNotAllowedToPlay', { reason })}
        reload={isBarred ? undefined : refetch}
        goBack={goBack}
      >
        {reasons?.map(each => (
          <WayOut key={each} reason={each} />
        ))}
      </ErrorStateActions>
    </SafeAreaScrollView>
  )
}

function WayOut({ reason }: { reason: EReasonNotAllowedToPlay }) {
  const wayOut = useReasonNotAllowedToPlayAction(reason)
  return wayOut && <Button title={wayOut.label} onPress={wayOut.action} />
}
