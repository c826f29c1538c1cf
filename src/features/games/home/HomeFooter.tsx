import { useEffect, useState } from 'react'
import { Footer } from '@/common/web-pages/Footer'

const DELAY_MS = 1500

/** The footer is a web page: starting one at once would hold up the games above it. */
export function HomeFooter() {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), DELAY_MS)
    return () => clearTimeout(timer)
  }, [])
  return isShown && <Footer />
}
