/** What a list shows before its first answer: an empty card for each. */
export const placeholders: undefined[] = Array.from({ length: 20 })
