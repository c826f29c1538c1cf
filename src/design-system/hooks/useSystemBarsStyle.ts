import { useEffect } from 'react'
import { useUnistyles } from 'react-native-unistyles'
import { systemBars } from '@/platform/systemBars'
import type { SystemBarsEntry } from '@/platform/systemBars.types'
import { isLightColor } from '@/theme/readableColors'
import { useIsCovered } from './useIsCovered'

/**
 * Fits the icons of the system bars to the theme, or hides the bars, until a full screen covers the calling one. Sheets
 * change nothing: a game beneath would change its size with the bars.
 */
export function useSystemBarsStyle({ hidden = false } = {}) {
  const style = isLightColor(useUnistyles().theme.color.surface['main-primary']) ? 'dark' : 'light'
  const isCovered = useIsCovered()

  useEffect(() => {
    if (isCovered) return
    const entry: SystemBarsEntry = { style, hidden }
    systemBars.push(entry)
    return () => systemBars.pop(entry)
  }, [style, hidden, isCovered])
}
