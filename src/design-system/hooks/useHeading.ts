import { createContext, use, useEffect } from 'react'

/** Hears of each heading of the sheet or page around. Browsers read them from the page. */
export const HeadingListener = createContext<((heading: string) => void) | undefined>(undefined)

/** Lets a phone call a sheet or page by its heading, which may come only with its data. */
export function useHeading(heading: unknown) {
  const tell = use(HeadingListener)
  useEffect(() => {
    if (heading && typeof heading === 'string') tell?.(heading)
  }, [tell, heading])
}
