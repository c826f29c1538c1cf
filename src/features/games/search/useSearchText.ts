import { useState } from 'react'

/** Stands in a search's parameters for the text that the player has typed. */
export const TYPED = ''

/**
 * The text of the search field. A text from a link or a tile replaces it once, and the player can change it afterwards.
 * A link without a text empties the field.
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
