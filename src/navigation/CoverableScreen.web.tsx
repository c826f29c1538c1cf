import { type ReactNode, Suspense, use, useLayoutEffect, useRef, useState } from 'react'

const never = new Promise<never>(() => {})

function Stoppable({ isStopped, children }: { isStopped: boolean; children: ReactNode }) {
  if (isStopped) use(never)
  return children
}

/**
 * The library removes a covered screen from the layout. Its lists would then have no size, draw all their rows and
 * forget their scroll position, so the screen stops drawing until it is in view again. A screen that has never been in
 * view does not start to draw.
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
    // The screen is drawn once more to end its animations and the like. Until then it keeps its size but is invisible.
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
