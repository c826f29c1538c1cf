import { useGetPlaythroughBonusOverviewHook } from '@/store/api/bonuses'

/** Asks the back end how a bonus stands now. */
export function useReadBonusState(id: number) {
  const read = useGetPlaythroughBonusOverviewHook()
  return async () => {
    const { activePlaythroughBonus, queuedPlaythroughBonuses = [], availablePlaythroughBonuses = [] } = await read()
    if (availablePlaythroughBonuses.some(bonus => bonus.id === id)) return 'available'
    return [activePlaythroughBonus, ...queuedPlaythroughBonuses].some(bonus => bonus?.id === id) ? 'inUse' : 'gone'
  }
}
