import { useGetAvailableOperatorJackpotInstancesByConfigIds } from '@/store/api/operator-jackpots'

/** The running jackpots of these configurations. Their amounts grow, so they are read again and again. */
export const useJackpotInstances = (configIds: number[]) =>
  useGetAvailableOperatorJackpotInstancesByConfigIds(
    { configIds },
    { query: { enabled: configIds.length > 0, refetchInterval: 100_000 } },
  )
