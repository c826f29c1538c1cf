/** The money on its way out to a player. */
export const createWithdrawalsState = () => ({})
