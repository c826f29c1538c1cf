/** The list without the value, or with it at the end. */
export const toggle = <Value>(list: readonly Value[], value: Value) =>
  list.includes(value) ? list.filter(each => each !== value) : [...list, value]
