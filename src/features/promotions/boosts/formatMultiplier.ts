/** What a boost of 0.5 makes of a win: x1.5. Rounding takes away what adding leaves behind, as in 1.5699999999999998. */
export const formatMultiplier = (factor = 0) => `x${Number((factor + 1).toFixed(4))}`
