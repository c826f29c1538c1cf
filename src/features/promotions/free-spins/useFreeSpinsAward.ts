import { useCloseWhenGone } from '@/common/promotions/useCloseWhenGone'
import type { Read } from '@/core/reading/Read'
import { getGetFreeSpinsQueryKey, useGetFreeSpins, useGetFreeSpinsById } from '@/store/api/free-spins'
import type { FreeSpinsAward } from '@/store/operations/free-spins'

/** The award of a sheet. Until it has been read, the list's entry is used. The sheet closes once the list lacks it. */
export function useFreeSpinsAward(freeSpinId: number): Read<FreeSpinsAward> {
  const { data, isError, refetch } = useGetFreeSpinsById(freeSpinId)
  const listed = useGetFreeSpins({ query: { enabled: false } }).data?.find(({ id }) => id === freeSpinId)
  useCloseWhenGone(getGetFreeSpinsQueryKey(), !!listed)
  return { data: data ?? listed, isError, refetch }
}
