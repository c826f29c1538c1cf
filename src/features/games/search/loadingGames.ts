import { PAGE_SIZE } from '@/core/data/useGames'

/** A page of placeholders. */
export const loadingGames: undefined[] = Array.from({ length: PAGE_SIZE })
