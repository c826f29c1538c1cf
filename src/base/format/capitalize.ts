/**
 * Raises only the first letter, `boost` to `Boost`; empty or undefined text comes back unchanged.
 */
export const capitalize = <T extends string | undefined>(text: T) =>
  (text ? text[0]!.toUpperCase() + text.slice(1) : text) as T extends string ? Capitalize<T> : T
