import type { BoosterPackEntry } from '@/store/booster-pack-client/operations'

export type PackResult = {
  /** The prize's place among all that the pack can give, as its animation counts them; -1 when it is unknown. */
  index: number
  /** Where the prize leads. */
  redirectUrl: string
}

/** What an opened pack held: the first of its cards. */
export function getPackResult({ cards = [], cardPool = [] }: BoosterPackEntry): PackResult {
  const [prize] = cards
  return { index: cardPool.findIndex(({ id }) => id === prize?.id), redirectUrl: prize?.redirectUrl ?? '' }
}

/** Leaves room for the tabs above and the page number below; a low window scrolls. */
export const getCarouselHeight = (availableHeight: number) => (availableHeight > 600 ? availableHeight - 170 : 500)
