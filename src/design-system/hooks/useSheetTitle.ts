import { createContext, type RefObject, use, useEffect } from 'react'
import { AccessibilityInfo } from 'react-native'

/** Whether the sheet around has been announced. Browsers announce theirs themselves, and other screens have none. */
export const SheetAnnounced = createContext<RefObject<boolean> | undefined>(undefined)

/** Has a phone read out the first heading of a sheet, which may come only with its data. */
export function useSheetTitle(heading: unknown) {
  const announcedRef = use(SheetAnnounced)
  useEffect(() => {
    if (!announcedRef || announcedRef.current || !heading || typeof heading !== 'string') return
    announcedRef.current = true
    AccessibilityInfo.announceForAccessibility(heading)
  }, [announcedRef, heading])
}
