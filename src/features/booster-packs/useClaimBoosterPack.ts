import { useQueryClient } from '@tanstack/react-query'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import {
  getGetBoosterPackInfiniteQueryKey,
  useClaimBoosterPack as useClaimOperation,
} from '@/store/booster-pack-client/api'
import type { BoosterPackServiceId } from '@/store/booster-pack-client/records'

/** Opens a pack, which pays its prize. The list of unopened ones stays as it is: the player is looking at the result. */
export function useClaimBoosterPack() {
  const client = useQueryClient()
  const { mutate, data, ...state } = useClaimOperation({
    mutation: {
      onSuccess() {
        void client.invalidateQueries({ queryKey: getGetBoosterPackInfiniteQueryKey({ boosterPackStatus: 'Claimed' }) })
      },
      onSettled() {
        void refreshPromotions(client)
        void refreshMoney(client)
      },
    },
  })
  return {
    ...state,
    data: data || undefined,
    mutate: (boosterPackId: BoosterPackServiceId) => mutate({ data: { boosterPackId } }),
  }
}
