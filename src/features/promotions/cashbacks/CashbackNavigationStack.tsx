import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_HEADER_OPTIONS, FORM_SHEET_SCREEN_OPTIONS, HALF_AND_FULL } from '@/core/screens/sheetOptions'

export type CashbackRoutes = {
  CashbackOverview: ComingParams
  CashbackOverviewFormSheet: ComingParams
  CashbackDetailsFormSheet: ComingParams
}

export function CashbackNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="CashbackOverview" component={ComingScreen} options={{ title: '' }} />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen name="CashbackOverviewFormSheet" component={ComingScreen} options={FORM_SHEET_HEADER_OPTIONS} />
        <Stack.Screen
          name="CashbackDetailsFormSheet"
          component={ComingScreen}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
      </Stack.Group>
    </Stack.Group>
  )
}
