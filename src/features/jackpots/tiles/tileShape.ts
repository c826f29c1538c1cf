/** Width over height of a closed tile. */
export const ASPECT_RATIO = 5
