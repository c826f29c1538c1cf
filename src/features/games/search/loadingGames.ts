import { PAGE_SIZE } from '@/core/games/useGames'

/** A page of placeholders. */
export const loadingGames: undefined[] = Array.from({ length: PAGE_SIZE })
