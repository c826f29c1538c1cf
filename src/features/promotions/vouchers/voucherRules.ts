/** In groups of four, as it is printed. */
export const formatVoucherCode = (code: string) => code.match(/.{1,4}/g)?.join(' ') ?? ''
