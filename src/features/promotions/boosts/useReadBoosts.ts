import { useGetBoostsOverviewV2Hook } from '@/store/api/boosts'

const statuses = ['Active', 'Unclaimed', 'Scheduled'] as const

/** Reads all boosts that are not over, to find out what became of a change whose answer got lost. */
export function useReadBoosts() {
  const read = useGetBoostsOverviewV2Hook()
  return async () => {
    const lists = await Promise.all(statuses.map(status => read({ status, pageSize: 100 })))
    return lists.flatMap(({ boostsOverview = [] }) => boostsOverview)
  }
}
