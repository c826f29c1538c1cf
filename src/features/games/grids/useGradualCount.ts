import { startTransition, useEffect, useState } from 'react'

/** How much of a long column to draw: its start at once, the rest bit by bit, so that no frame has to draw it all. */
export function useGradualCount(total: number, { first, step }: { first: number; step: number }) {
  const [count, setCount] = useState(first)
  const isDone = count >= total

  useEffect(() => {
    if (isDone) return
    const timer = setTimeout(() => startTransition(() => setCount(count + step)))
    return () => clearTimeout(timer)
  }, [count, isDone, step])

  return count
}
