import { useKeepOpen } from '@/core/screens/useKeepOpen'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { PromoBundleMultiConfirmation } from './PromoBundleMultiConfirmation'
import { PromoBundleSingleConfirmation } from './PromoBundleSingleConfirmation'
import { useClaimPromotionBundle } from './useClaimPromotionBundle'
import { useRewardNames } from './useRewardNames'

/** The last step before the chosen rewards are the player's. */
export function PromoBundleConfirmationFormSheet() {
  const { close } = useOwnScreen()
  const { promotionBundleId, items, maximumClaimableActions, remainingCount } = useParams(
    'PromoBundleConfirmationFormSheet',
  )
  const { names } = useRewardNames(items)
  const { run, isRunning } = useClaimPromotionBundle({ promotionBundleId, items, onFailure: close })
  useKeepOpen(isRunning)
  const steps = { items, isLoading: isRunning, onConfirm: () => run(), onCancel: close }

  return maximumClaimableActions > 1 ? (
    <PromoBundleMultiConfirmation {...steps} maximumClaimableActions={maximumClaimableActions} />
  ) : (
    <PromoBundleSingleConfirmation {...steps} names={names} remainingCount={remainingCount} />
  )
}
