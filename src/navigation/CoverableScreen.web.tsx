import { type ReactNode, Suspense, use, useEffect, useState } from 'react'

const never = new Promise<never>(() => {})

function Stoppable({ isStopped, children }: { isStopped: boolean; children: ReactNode }) {
  if (isStopped) use(never)
  return children
}

/**
 * The browser gives a covered screen no size: its lists would draw all that they have and forget where they stood. So it
 * stops drawing until it is in view again; one that has never been in view has not begun.
 */
export function CoverableScreen({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  const [isStopped, setIsStopped] = useState(isCovered)

  useEffect(() => {
    if (!isCovered) return undefined
    // Its last drawing ends what only a screen in front does, such as animations.
    const timer = setTimeout(() => setIsStopped(true))
    return () => {
      clearTimeout(timer)
      setIsStopped(false)
    }
  }, [isCovered])

  return (
    <Suspense>
      <Stoppable isStopped={isCovered && isStopped}>{children}</Stoppable>
    </Suspense>
  )
}
