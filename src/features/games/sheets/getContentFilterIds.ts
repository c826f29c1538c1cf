const isId = (id?: number): id is number => typeof id === 'number'

/**
 * The filters for the games of a bonus: those of the chosen balances, and of both while none is chosen. A chosen
 * balance without a filter of its own narrows nothing; an empty list would let in every game there is.
 */
export function getContentFilterIds(
  isBonusSelected: boolean,
  isCashSelected: boolean,
  bonusContentFilterId?: number,
  cashContentFilterId?: number,
) {
  const chosen = [isBonusSelected && bonusContentFilterId, isCashSelected && cashContentFilterId].filter(
    id => id !== false,
  )
  const ids = chosen.filter(isId)
  return ids.length ? ids : [bonusContentFilterId, cashContentFilterId].filter(isId)
}
