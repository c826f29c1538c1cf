/** The same number for the same text. */
function toNumber(text: string) {
  let number = 0x811c9dc5
  for (let index = 0; index < text.length; index++) number = Math.imul(number ^ text.charCodeAt(index), 0x01000193)
  return (number ^ (number >>> 15)) >>> 0
}

/** Some seeds leave out a lot, others little, since a member can only break what still gets there. */
const RATES = [4, 12, 40]

/**
 * A record of the back end without some of its members, or with null in their place. The seed and the place choose them;
 * the members of the outer `wholeLevels` stay.
 */
export function leaveOut(record: unknown, seed: string, place: string, wholeLevels = 0): unknown {
  if (Array.isArray(record))
    return record.map((entry, index) => leaveOut(entry, seed, `${place}/${index}`, wholeLevels))
  if (!record || Object.getPrototypeOf(record) !== Object.prototype) return record
  const rate = RATES[toNumber(seed) % RATES.length]!
  const members = Object.entries(record).flatMap(([name, value]) => {
    const at = `${place}/${name}`
    const choice = toNumber(`${at} ${seed}`)
    if (wholeLevels || choice % rate) return [[name, leaveOut(value, seed, at, Math.max(wholeLevels - 1, 0))]]
    return choice % (2 * rate) ? [[name, null]] : []
  })
  return Object.fromEntries(members)
}
