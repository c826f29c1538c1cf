/** Texts of enum values have the value with a small first letter as their key. */
export const uncapitalize = <T extends string | undefined>(text: T) =>
  (text ? text[0]!.toLowerCase() + text.slice(1) : text) as T extends string ? Uncapitalize<T> : T
