import { PAGE_BY_PAGE } from '@/core/reading/paging'
import type { PagedRead } from '@/core/reading/usePagedList'
import { useGetBoosterPackInfinite } from '@/store/booster-pack-client/api'
import type { EBoosterPackStatus } from '@/store/booster-pack-client/enums'
import type { BoosterPackPage } from '@/store/booster-pack-client/operations'
import { useBoosterPackToken } from './useBoosterPackToken'

export const BOOSTER_PACKS_PAGE = { claimDateSortOrder: 'Desc', pageSize: 50, pageNumber: 0 } as const

/**
 * The player's packs. Those still to open are kept as they were read, until the player pulls the list or leaves: one
 * that has just been opened stays in view with its prize, whatever else happens meanwhile.
 */
export function useBoosterPack(
  boosterPackStatus: EBoosterPackStatus,
  { enabled = true } = {},
): PagedRead<BoosterPackPage> {
  const token = useBoosterPackToken({ isFresh: true })
  const isActive = boosterPackStatus === 'Active'
  const packs = useGetBoosterPackInfinite(
    { ...BOOSTER_PACKS_PAGE, boosterPackStatus },
    {
      query: {
        ...PAGE_BY_PAGE,
        ...(isActive && { staleTime: Infinity, gcTime: 0 }),
        enabled: enabled && !!token.data?.token && !token.isFetching,
      },
    },
  )
  async function refetch() {
    // The current token may have expired.
    await token.refetch()
    return packs.refetch()
  }
  return { ...packs, isError: packs.isError || token.isError, refetch } as PagedRead<BoosterPackPage>
}
