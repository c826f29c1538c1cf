import { PAGE_SIZE } from '@/common/games/useGames'
import type { ListRead } from '@/core/reading/ListRead'

/** Stands for results that are about to be asked for. */
export const awaitedGames: ListRead<never> = {
  data: undefined,
  items: Array.from({ length: PAGE_SIZE }),
  isError: false,
  refetch: async () => {},
}
