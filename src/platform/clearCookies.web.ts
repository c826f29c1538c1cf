/** A page can't touch the cookies of other sites. */
export const clearCookies = () => {}
