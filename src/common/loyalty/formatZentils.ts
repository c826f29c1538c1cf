import { formatNumber } from '@/base/format/number'

const twoDigits = { minimumFractionDigits: 2, maximumFractionDigits: 2 }

/** Up to whole hundredths; what lies beyond the sixth digit is noise of the computer's arithmetic. */
const roundUp = (amount: number) => Math.ceil(Number((amount * 100).toFixed(4))) / 100

/** An amount of the loyalty currency, without its name. */
export const formatZentils = (amount: number, language: string) => formatNumber(roundUp(amount), language, twoDigits)
