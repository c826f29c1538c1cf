import type { GameV2 } from '@/store/operations/games'

/** An empty entry of a list is a game still on its way. */
export const isGame = (item: GameV2 | null | undefined): item is GameV2 => !!item?.id
