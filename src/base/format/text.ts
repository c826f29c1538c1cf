export const truncate = (text: string, maxLength = 8) =>
  text.length > maxLength ? `${text.slice(0, maxLength)}…` : text

export const htmlToText = (text: string) => text.replace(/<[^>]*>/g, '')

/** The flag of a two-letter country code. */
export const getFlagEmoji = (countryCode: string) =>
  String.fromCodePoint(...[...countryCode.toUpperCase()].map(letter => 127397 + letter.charCodeAt(0)))

/** Shapes typed text: "9" stands for a digit; other letters of the mask are put in once more text follows them. */
export function applyMask(value: string, mask: string) {
  let result = ''
  let index = 0
  for (const slot of mask) {
    if (slot === '9') while (index < value.length && !/\d/.test(value[index]!)) index++
    if (index >= value.length) break
    result += slot === '9' ? value[index] : slot
    if (slot === '9' || value[index] === slot) index++
  }
  return result
}
