import { useNavigation } from '@react-navigation/native'
import { EReasonNotAllowedToPlay, isMember } from '@/base/enums'
import { useReasonNotAllowedToPlayAction } from '@/common/play/useReasonNotAllowedToPlayAction'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import type { PromotionNotAllowedReasonEntry } from './usePromotionNotAllowedReason'

/** Where the player can do something about a reason that concerns promotions alone. */
const routes = {
  HasPendingWithdrawal: 'WithdrawalMethodSelection',
  HasRecentSpecialDepositLimitIncrease: 'DepositLimits',
} as const

export const isReasonNotAllowedToPlay = (value: unknown) => isMember(EReasonNotAllowedToPlay, value)

/** What the player can do about a reason: a step with its label, or only a hint. */
export function usePromotionNotAllowedAction(reason: PromotionNotAllowedReasonEntry['reason']) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const playAction = useReasonNotAllowedToPlayAction(isReasonNotAllowedToPlay(reason) ? reason : undefined)
  const key = findTextKey('common.reasonNotAllowedToReceivePromotionsCta', reason)
  if (!key) return playAction
  const route = routes[reason as keyof typeof routes]
  return { label: t(key), action: route && (() => navigation.navigate(route)) }
}
