/** The booster packs and missions of a player. */
export const createBoosterPacksState = () => ({})
