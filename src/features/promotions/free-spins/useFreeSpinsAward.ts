import type { Read } from '@/core/reading/Read'
import { useGetFreeSpins, useGetFreeSpinsById } from '@/store/api/free-spins'
import type { FreeSpinsAward } from '@/store/operations/free-spins'

/** One award: until it is read, and if that fails, as the list has it. */
export function useFreeSpinsAward(freeSpinId: number): Read<FreeSpinsAward> {
  const { data, isError, refetch } = useGetFreeSpinsById(freeSpinId)
  const listed = useGetFreeSpins({ query: { enabled: false } }).data?.find(({ id }) => id === freeSpinId)
  return { data: data ?? listed, isError, refetch }
}
