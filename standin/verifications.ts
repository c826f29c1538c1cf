/** How far a player is verified, with accounts and documents. */
export const createVerificationsState = () => ({})
