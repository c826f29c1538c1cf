import type { AppStack } from '@/core/screens/AppStack'
import type { AppParamList } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { LocationsNavigationStack } from '@/features/locations/LocationsNavigationStack'
import { translate } from '@/i18n/useTranslation'
import { createStackNavigator } from '../createStackNavigator'

const Stack: AppStack = createStackNavigator<AppParamList>()

export function LocationsNavigator() {
  'use no memo'
  return (
    <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
      {LocationsNavigationStack({
        Stack,
        options: { ...LARGE_TITLE_OPTIONS, title: translate('locations.overview.screenTitle') },
      })}
    </Stack.Navigator>
  )
}
