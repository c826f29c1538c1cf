import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useUnistyles } from 'react-native-unistyles'
import { systemBars } from '@/platform/systemBars'
import type { SystemBarsEntry } from '@/platform/systemBars.types'
import { isLightColor } from '@/theme/readableColors'

/** Fits the icons of the system bars to the theme, or hides the bars, while the calling screen is in front. */
export function useSystemBarsStyle({ hidden = false } = {}) {
  const style = isLightColor(useUnistyles().theme.color.surface['main-primary']) ? 'dark' : 'light'

  useFocusEffect(
    useCallback(() => {
      const entry: SystemBarsEntry = { style, hidden }
      systemBars.push(entry)
      return () => systemBars.pop(entry)
    }, [style, hidden]),
  )
}
