import type { EReasonNotAllowedToPlay, EReasonNotAllowedToReceivePromotions } from '@/base/enums'
import { useGetReasonsNotAllowedToPlayLabel } from '@/common/play/useGetReasonsNotAllowedToPlayLabel'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { getRefusalText } from '@/i18n/getRefusalText'

export type PromotionNotAllowedReasonEntry = {
  reason: EReasonNotAllowedToReceivePromotions | EReasonNotAllowedToPlay
  description: string
}

/** Why the player may not receive promotions; what also bars them from playing comes last. */
export function usePromotionNotAllowedReason(): PromotionNotAllowedReasonEntry[] {
  const getPlayLabel = useGetReasonsNotAllowedToPlayLabel()
  const { reasonsNotAllowed, reasonsNotAllowedToPlay } = useAuthenticatedStartup()?.allowedToReceivePromotions ?? {}
  const own = (reasonsNotAllowed ?? []).filter(reason => reason !== 'NotAllowedToPlay')

  return [
    ...own.map(reason => ({
      reason,
      description: getRefusalText(reason, {
        group: 'common.reasonNotAllowedToReceivePromotions',
        general: 'common.reasonNotAllowedToReceivePromotions.unknown',
      }),
    })),
    ...(reasonsNotAllowedToPlay ?? []).map(reason => ({ reason, description: getPlayLabel([reason]) })),
  ]
}
