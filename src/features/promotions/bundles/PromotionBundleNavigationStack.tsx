import type { NoParams, StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_SCREEN_OPTIONS, HALF_AND_FULL } from '@/core/screens/sheetOptions'
import type { ActionBundleAction } from '@/store/records/action-bundles'

export type PromotionBundleRoutes = {
  PromotionBundleOverview: NoParams
  PromotionBundleDetails: { promotionBundleId: number; name: string }
  PromoBundleConfirmationFormSheet: {
    promotionBundleId: number
    items: ActionBundleAction[]
    maximumClaimableActions: number
    /** How many of the bundle's rewards were not chosen. */
    remainingCount: number
  }
  PromoBundleDeleteFormSheet: { promotionBundleId: number }
  PromoBundleSuccessFormSheet: { items: ActionBundleAction[] }
}

export function PromotionBundleNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="PromotionBundleOverview"
        options={{ ...LARGE_TITLE_OPTIONS, title: '' }}
        getComponent={() => require('./PromotionBundleOverviewScreen').PromotionBundleOverviewScreen}
      />
      <Stack.Screen
        name="PromotionBundleDetails"
        options={({ route }) => ({ title: route.params.name })}
        getComponent={() => require('./PromotionBundleDetailsScreen').PromotionBundleDetailsScreenWithAuthentication}
      />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen
          name="PromoBundleConfirmationFormSheet"
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
          getComponent={() => require('./PromoBundleConfirmationFormSheet').PromoBundleConfirmationFormSheet}
        />
        <Stack.Screen
          name="PromoBundleDeleteFormSheet"
          getComponent={() => require('./PromoBundleDeleteFormSheet').PromoBundleDeleteFormSheet}
        />
        <Stack.Screen
          name="PromoBundleSuccessFormSheet"
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
          getComponent={() => require('./PromoBundleSuccessFormSheet').PromoBundleSuccessFormSheet}
        />
      </Stack.Group>
    </Stack.Group>
  )
}
