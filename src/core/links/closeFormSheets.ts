import { StackActions } from '@react-navigation/native'
import { FORM_SHEETS_ANIMATION_TIMEOUT } from '@/core/base/constants'
import { navigationRef } from './navigationRef'

/** Closes the open sheets and all that lies above the lowest one; the answer is how long that takes. */
export function closeFormSheets() {
  const { key, routes } = navigationRef.getRootState()!
  const lowest = routes.findIndex(({ name }) => name.endsWith('FormSheet'))
  if (lowest < 0) return 0
  navigationRef.dispatch({ ...StackActions.pop(routes.length - lowest), target: key })
  return FORM_SHEETS_ANIMATION_TIMEOUT
}
