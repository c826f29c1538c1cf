import { useState } from 'react'

/** Stands in a search's parameters for the text that the player has typed. */
export const TYPED = ''

/**
 * What the player types. A text that comes with a link or a tile takes its place once, and typing goes on from there. A
 * link that brings none is another search, and empties the field.
 */
export function useSearchText(given: string | undefined, markAsTyped: () => void) {
  const [adopted, setAdopted] = useState(given)
  const [text, setText] = useState(given ?? '')

  if (given !== adopted) {
    setAdopted(given)
    if (given !== TYPED) setText(given ?? '')
  }

  function type(typed: string) {
    setText(typed)
    if (given !== TYPED) markAsTyped()
  }
  return [text, type] as const
}
