import { useState } from 'react'

/** What the player types. A text that comes with a link or a tile takes its place once, and typing goes on from there. */
export function useSearchText(given = '', forget: () => void) {
  const [adopted, setAdopted] = useState(given)
  const [text, setText] = useState(given)

  if (given !== adopted) {
    setAdopted(given)
    if (given) setText(given)
  }

  function type(typed: string) {
    setText(typed)
    if (given) forget()
  }
  return [text, type] as const
}
