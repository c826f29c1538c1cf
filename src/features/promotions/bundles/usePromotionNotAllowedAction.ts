import { useNavigation } from '@react-navigation/native'
import { useReasonNotAllowedToPlayAction } from '@/common/play/useReasonNotAllowedToPlayAction'
import { useTranslation } from '@/i18n/useTranslation'
import { EReasonNotAllowedToPlay } from '@/store/enums'
import type { PromotionNotAllowedReasonEntry } from './usePromotionNotAllowedReason'

type Reason = PromotionNotAllowedReasonEntry['reason']

export const isReasonNotAllowedToPlay = (value: unknown): value is EReasonNotAllowedToPlay =>
  Object.values<unknown>(EReasonNotAllowedToPlay).includes(value)

/** What the player can do about a reason: a step with its label, or only a hint. */
export function usePromotionNotAllowedAction(reason: Reason): { label: string; action?: () => void } | undefined {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const playAction = useReasonNotAllowedToPlayAction(isReasonNotAllowedToPlay(reason) ? reason : undefined)

  switch (reason) {
    case 'Unknown':
      return { label: t('common.reasonNotAllowedToReceivePromotionsCta.unknown') }
    case 'HasPendingWithdrawal':
      return {
        label: t('common.reasonNotAllowedToReceivePromotionsCta.hasPendingWithdrawal'),
        action: () => navigation.navigate('WithdrawalMethodSelection'),
      }
    case 'HasRecentSpecialDepositLimitIncrease':
      return {
        label: t('common.reasonNotAllowedToReceivePromotionsCta.hasRecentSpecialDepositLimitIncrease'),
        action: () => navigation.navigate('DepositLimits'),
      }
    default:
      return playAction
  }
}
