/**
 * Turns null into undefined, as the back end writes null for a missing value and the app uses only undefined. The
 * member itself stays, since its presence may tell the kind of a record. In a list null marks an empty place, and stays
 * too. Changes the answer in place.
 */
export function toNothing(answer: unknown): unknown {
  if (typeof answer !== 'object' || answer === null) return answer
  const isList = Array.isArray(answer)
  const record = answer as Record<string, unknown>
  for (const name of Object.keys(record)) {
    if (record[name] !== null) toNothing(record[name])
    else if (!isList) record[name] = undefined
  }
  return answer
}

/** Turns undefined into null before an answer is stored, as JSON text would leave out undefined members. */
export const toNulls = (answer: unknown) => JSON.parse(JSON.stringify(answer, (_, value) => value ?? null))

/** Whether the back end has said that there is none: it names the member, and gives nothing for it. */
export const hasNone = <Record extends object>(record: Record | undefined, name: keyof Record) =>
  !!record && name in record && record[name] == null
