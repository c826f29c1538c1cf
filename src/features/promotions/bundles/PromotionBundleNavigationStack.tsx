import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS, HALF_AND_FULL } from '@/core/screens/sheetOptions'

export type PromotionBundleRoutes = {
  PromotionBundleOverview: ComingParams
  PromotionBundleDetails: ComingParams
  PromoBundleConfirmationFormSheet: ComingParams
  PromoBundleDeleteFormSheet: ComingParams
  PromoBundleSuccessFormSheet: ComingParams
}

export function PromotionBundleNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="PromotionBundleOverview" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="PromotionBundleDetails" component={ComingScreen} options={{ title: '' }} />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen
          name="PromoBundleConfirmationFormSheet"
          component={ComingScreen}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
        <Stack.Screen name="PromoBundleDeleteFormSheet" component={ComingScreen} />
        <Stack.Screen
          name="PromoBundleSuccessFormSheet"
          component={ComingScreen}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
      </Stack.Group>
    </Stack.Group>
  )
}
