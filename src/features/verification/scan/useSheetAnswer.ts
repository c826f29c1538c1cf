import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

/** For the buttons of a sheet: the first one pressed counts. Removed in any other way, the sheet runs `onDismiss`. */
export function useSheetAnswer(onDismiss?: () => void) {
  const navigation = useNavigation()
  const isAnswered = useRef(false)

  const dismiss = useEffectEvent(() => {
    if (!isAnswered.current) setTimeout(() => onDismiss?.())
  })
  useEffect(() => navigation.addListener('beforeRemove', () => dismiss()), [navigation])

  return function answer(step: () => void) {
    if (isAnswered.current) return
    isAnswered.current = true
    step()
  }
}
