import { useEffect } from 'react'
import { usePromotionFreeze } from '@/common/promotions/freeze/usePromotionFreeze'
import { useAuthenticatedStartupRead } from '@/core/account/useAuthenticatedStartup'
import { useBonusStore } from '@/core/preferences/useBonusStore'
import { useClaimableDepositBonuses } from './useClaimableDepositBonuses'

/**
 * The bonus that the player chose for the next deposit. One that is no longer on offer is forgotten, so a deposit never
 * carries what the player cannot see.
 */
export function useSelectedBonus() {
  const { data, isLoading } = useClaimableDepositBonuses()
  const { isFrozen } = usePromotionFreeze()
  const startup = useAuthenticatedStartupRead()
  const { selectedDepositBonusId: storedId, setSelectedDepositBonusId } = useBonusStore()
  const bonus = storedId === undefined ? undefined : data?.items?.find(({ id }) => id === storedId)
  const canUse = startup.data?.allowedToReceivePromotions?.isAllowed !== false && !isFrozen
  const isGone = !!data && storedId !== undefined && !bonus

  useEffect(() => {
    if (isGone) setSelectedDepositBonusId()
  }, [isGone, setSelectedDepositBonusId])

  return {
    bonus: canUse ? bonus : undefined,
    /** The bonus that is sent with the deposit. It stays chosen if the list of bonuses can't be read. */
    bonusId: canUse && !isGone ? storedId : undefined,
    /** Whether it is still unknown if the chosen bonus can be used. */
    isLoading: storedId !== undefined && (startup.isLoading || (isLoading && canUse)),
  }
}
