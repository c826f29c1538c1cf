type Filter = Record<string, unknown>

const isPresent = (value: unknown) => (Array.isArray(value) ? value.length > 0 : value !== null && value !== undefined)
const toList = (value: unknown) => (Array.isArray(value) ? value : [value])

const operators: Record<string, (value: any, wanted: any) => boolean> = {
  is: (value, wanted) => value === wanted,
  exists: (value, wanted) => isPresent(value) === wanted,
  in: (value, wanted) => wanted.includes(value),
  contains: (value, wanted) => String(value).toLowerCase().includes(wanted.toLowerCase()),
  contains_some: (value, wanted) => toList(value).some(each => wanted.includes(each)),
}

/** A variable that was not sent leaves nothing to filter by. */
const isSent = (wanted: unknown) => (Array.isArray(wanted) ? !wanted.includes(null) : isPresent(wanted))

/** Whether an entry passes a filter such as `{ sys: { id_exists: true }, type_in: ["bottom"] }`. */
export function matches(entry: any, filter: Filter): boolean {
  return Object.entries(filter).every(([key, wanted]) => {
    if (!isSent(wanted)) return true
    if (key === 'AND') return (wanted as Filter[]).every(each => matches(entry, each))
    if (key === 'OR') return (wanted as Filter[]).some(each => matches(entry, each))
    const [, name, operator = 'is'] = /^([a-zA-Z]+)(?:_(\w+))?$/.exec(key)!
    const value = Array.isArray(entry) ? entry.map(each => each[name!]) : entry?.[name!]
    return typeof wanted === 'object' && !Array.isArray(wanted)
      ? matches(value, wanted as Filter)
      : operators[operator]!(value, wanted)
  })
}
