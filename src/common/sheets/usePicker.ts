import { CommonActions, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { navigationRef } from '@/core/links/navigationRef'
import type { SheetRoutes } from './SheetsNavigationStack'

/** Opens the list of choices. What becomes of a read that is under way reaches the open list too. */
export function usePicker(picker: SheetRoutes['PickerFormSheet']) {
  const { options, reload } = picker
  const navigation = useNavigation()
  const sheet = useRef<string>(undefined)
  // Many openers build their list anew for each drawing.
  const contents = JSON.stringify([options, !!reload])

  const update = useEffectEvent(() => {
    const source = sheet.current
    const isOpen = source && navigationRef.getRootState()?.routes.some(({ key }) => key === source)
    if (isOpen) navigationRef.dispatch({ ...CommonActions.setParams({ options, reload }), source })
  })
  useEffect(() => update(), [contents])

  return () => {
    navigation.navigate('PickerFormSheet', picker)
    sheet.current = navigationRef.getRootState()?.routes.at(-1)?.key
  }
}
