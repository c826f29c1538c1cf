import { useEffect, useEffectEvent, useState } from 'react'
import type { Typed } from './readFilterNumber'

const toText = (value?: number) => String(value ?? '')

/**
 * A field for the number of a filter, which changes once the field is left. Any other change of it replaces the text, and
 * so does each clearing of all filters, which also drops a number that is still being typed.
 */
export function useFilterField<Fault extends string>(
  filter: number | undefined,
  clearings: number,
  read: (text: string) => Typed<Fault>,
  onChange: (value: number | undefined) => void,
) {
  const [shown, setShown] = useState({ filter, clearings, text: toText(filter) })
  if (!Object.is(shown.filter, filter) || shown.clearings !== clearings) {
    setShown({ filter, clearings, text: toText(filter) })
  }

  const { value, fault } = read(shown.text)

  function leave() {
    if (!fault && value !== filter) onChange(value)
  }

  // When the sheet closes, its field sends no blur event, so its value is applied here.
  const leaveWithSheet = useEffectEvent(leave)
  useEffect(() => () => leaveWithSheet(), [])

  return { text: shown.text, setText: (text: string) => setShown({ filter, clearings, text }), value, fault, leave }
}
