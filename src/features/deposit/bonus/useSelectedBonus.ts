import { useEffect } from 'react'
import { useAuthenticatedStartupRead } from '@/core/account/useAuthenticatedStartup'
import { useBonusStore } from '@/core/preferences/useBonusStore'
import { useClaimableDepositBonuses } from './useClaimableDepositBonuses'

/**
 * The bonus that the player chose for the next deposit, as long as he can see it: a deposit carries no other. One that is
 * no longer on offer is forgotten.
 */
export function useSelectedBonus() {
  const { data, isLoading } = useClaimableDepositBonuses()
  const startup = useAuthenticatedStartupRead()
  const { selectedDepositBonusId: storedId, setSelectedDepositBonusId } = useBonusStore()
  const bonus = storedId === undefined ? undefined : data?.items?.find(({ id }) => id === storedId)
  const { isAllowed, isFrozen } = startup.data?.allowedToReceivePromotions ?? {}
  const canUse = !!isAllowed && !isFrozen
  const isGone = !!data && storedId !== undefined && !bonus

  useEffect(() => {
    if (isGone) setSelectedDepositBonusId()
  }, [isGone, setSelectedDepositBonusId])

  return {
    bonus: canUse ? bonus : undefined,
    /** Whether it is still unknown if the chosen bonus can be used. */
    isLoading: storedId !== undefined && (startup.isLoading || (isLoading && canUse)),
  }
}
