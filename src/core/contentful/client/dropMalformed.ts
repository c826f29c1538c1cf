// Editors write these fields as JSON, where the CMS takes any value.

/** Lists, and what each entry is known by. */
const lists: Partial<Record<string, string>> = {
  games: 'id',
  categories: 'name',
  themes: 'name',
  studios: 'urlName',
  loyaltyRanks: 'code',
}
const records = ['game', 'videoV2', 'altenarConfiguration', 'dynamicBannerConfiguration', 'jackpotTypeByConfigIDs']

type Fields = Record<string, unknown>
const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Takes out of a new answer, in place, what isn't written as expected: it then counts as missing. */
export function dropMalformed(answer: object) {
  const fields = answer as Fields
  for (const name in fields) {
    const value = fields[name]
    const id = lists[name]
    if (id) fields[name] = Array.isArray(value) ? value.filter(entry => isRecord(entry) && entry[id] != null) : null
    else if (records.includes(name)) fields[name] = isRecord(value) ? value : null
    // Long texts are written in the CMS's own editor.
    else if (typeof value === 'object' && value !== null && name !== 'json') dropMalformed(value)
  }
}
