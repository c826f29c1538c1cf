import { type ReactNode, Suspense, use, useLayoutEffect, useRef, useState } from 'react'

const never = new Promise<never>(() => {})

function Stoppable({ isStopped, children }: { isStopped: boolean; children: ReactNode }) {
  if (isStopped) use(never)
  return children
}

/**
 * The library takes a covered screen out of the page: without a size its lists would draw all that they have and forget
 * where they stood. So it stops drawing until it is in view again; one that has never been in view has not begun.
 */
export function CoverableScreen({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  const [isStopped, setIsStopped] = useState(isCovered)
  const content = useRef<HTMLDivElement>(null)

  useLayoutEffect(() => {
    if (!isCovered) {
      // A list that was still moving when it was covered has noted the wrong place.
      for (const element of content.current?.querySelectorAll('*') ?? [])
        if (element.scrollTop || element.scrollLeft) element.dispatchEvent(new Event('scroll'))
      return undefined
    }
    // Its last drawing ends what only a screen in front does, such as animations. Until then it keeps its size, unseen.
    const screen = content.current?.closest<HTMLElement>('[style*="display: none"]')
    if (screen) Object.assign(screen.style, { display: 'flex', visibility: 'hidden' })
    const timer = setTimeout(() => setIsStopped(true))
    return () => {
      clearTimeout(timer)
      setIsStopped(false)
      if (screen) screen.style.visibility = ''
    }
  }, [isCovered])

  return (
    <div ref={content} style={{ display: 'contents' }}>
      <Suspense>
        <Stoppable isStopped={isCovered && isStopped}>{children}</Stoppable>
      </Suspense>
    </div>
  )
}
