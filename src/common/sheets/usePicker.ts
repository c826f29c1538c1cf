import { CommonActions, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { navigationRef } from '@/core/links/navigationRef'
import type { SheetRoutes } from './SheetsNavigationStack'

/** Opens the list of choices. Options that arrive later reach the open list too. */
export function usePicker(picker: SheetRoutes['PickerFormSheet']) {
  const navigation = useNavigation()
  const sheet = useRef<string>(undefined)
  // Many openers build their list anew for each drawing.
  const contents = JSON.stringify(picker.options)

  const update = useEffectEvent(() => {
    const source = sheet.current
    const isOpen = source && navigationRef.getRootState()?.routes.some(({ key }) => key === source)
    if (isOpen) navigationRef.dispatch({ ...CommonActions.setParams({ options: picker.options }), source })
  })
  useEffect(() => update(), [contents])

  return () => {
    navigation.navigate('PickerFormSheet', picker)
    sheet.current = navigationRef.getRootState()?.routes.at(-1)?.key
  }
}
