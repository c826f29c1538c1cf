import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { MODAL_SCREEN_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_SCREEN_OPTIONS, FULL, HALF_AND_FULL } from '@/core/screens/sheetOptions'

export type DepositRoutes = {
  DepositMethodSelection: ComingParams
  DepositAmountSelection: ComingParams
  DepositBonusSelection: ComingParams
  PromotionsFormSheet: ComingParams
  DepositLimitOnboardingFormSheet: ComingParams
  DepositMoneyOnboardingFormSheet: ComingParams
  DepositMethodOnboardingFormSheet: ComingParams
  LowBalanceDepositFormSheet: ComingParams
  OneClickPaymentInfoFormSheet: ComingParams
  DepositStatus: ComingParams
  DepositFormRedirect: ComingParams
}

export function DepositNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="DepositMethodSelection" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="DepositAmountSelection" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="DepositBonusSelection" component={ComingScreen} options={{ title: '' }} />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen name="PromotionsFormSheet" component={ComingScreen} options={{ sheetAllowedDetents: FULL }} />
        <Stack.Screen
          name="DepositLimitOnboardingFormSheet"
          component={ComingScreen}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
        <Stack.Screen
          name="DepositMoneyOnboardingFormSheet"
          component={ComingScreen}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
        <Stack.Screen
          name="DepositMethodOnboardingFormSheet"
          component={ComingScreen}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
        <Stack.Screen
          name="LowBalanceDepositFormSheet"
          component={ComingScreen}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
        <Stack.Screen name="OneClickPaymentInfoFormSheet" component={ComingScreen} />
      </Stack.Group>
    </Stack.Group>
  )
}

/** These exist only during a login. */
export function DepositModalsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={MODAL_SCREEN_OPTIONS}>
      <Stack.Screen name="DepositStatus" component={ComingScreen} />
      <Stack.Screen name="DepositFormRedirect" component={ComingScreen} />
    </Stack.Group>
  )
}
