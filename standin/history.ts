/** What a player has played, paid and been paid. */
export const createHistoryState = () => ({})
