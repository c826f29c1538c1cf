/** What a back end's answer may lack. */
export type Maybe<Value> = Value | null | undefined

/** Stands where an amount, a number or a date is missing. */
export const MISSING = '–'
