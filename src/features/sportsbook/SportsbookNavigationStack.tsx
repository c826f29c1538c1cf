import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { AppParamList, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_HEADER_OPTIONS, FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'

export type AltenarRouteParams = AppParamList['Root'] & { urlIdentifier: string }
export type SportsbookRoutes = {
  Altenar: AltenarRouteParams
  SportEventsByContentFilterFormSheet: { contentFilterId?: number | null }
}

type Props = StackProps & { initialParams: AltenarRouteParams; options?: NativeStackNavigationOptions }

export function SportsbookNavigationStack({ Stack, initialParams, options }: Props) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="Altenar"
        getComponent={() => require('./AltenarScreen').AltenarScreen}
        initialParams={initialParams}
        options={options}
      />
    </Stack.Group>
  )
}

export function SportsbookFormSheetNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={{ ...FORM_SHEET_SCREEN_OPTIONS, ...FORM_SHEET_HEADER_OPTIONS }}>
      <Stack.Screen
        name="SportEventsByContentFilterFormSheet"
        getComponent={() => require('./events/SportEventsByContentFilterFormSheet').SportEventsByContentFilterFormSheet}
      />
    </Stack.Group>
  )
}
