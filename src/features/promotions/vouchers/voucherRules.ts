/** In groups of four, as it is printed. */
export const formatVoucherCode = (code = '') => code.match(/.{1,4}/g)?.join(' ') ?? ''
