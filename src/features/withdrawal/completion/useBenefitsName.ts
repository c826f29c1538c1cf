import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useTenantName } from '@/core/settings/useTenantName'

/** Whose benefits a withdrawal costs: those of the loyalty programme or, as long as that has no name, of the brand. */
export function useBenefitsName() {
  const tenantName = useTenantName()
  const [loyaltyProgram] = usePromotionNames(['LoyaltyProgram'])
  return loyaltyProgram || tenantName
}
