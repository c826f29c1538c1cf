import type { NoParams, StackProps } from '@/core/screens/AppStack'
import { getModalScreenOptions, MODAL_SCREEN_OPTIONS, OUTSIDE_PAGE_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_SCREEN_OPTIONS, FULL, HALF_AND_FULL } from '@/core/screens/sheetOptions'
import { translate } from '@/i18n/useTranslation'

/** Steps count from 1; the promotions of a new player are none. */
type Step = { step: number; totalSteps: number }
type NextRoute = 'DepositMoneyOnboardingFormSheet'

export type DepositRoutes = {
  DepositMethodSelection: NoParams
  /** Of the deposit method. */
  DepositAmountSelection: { id: string }
  DepositBonusSelection: NoParams
  PromotionsFormSheet: { totalSteps: number; nextRoute?: NextRoute }
  DepositLimitOnboardingFormSheet: Step & { nextRoute?: NextRoute }
  DepositMoneyOnboardingFormSheet: Step
  DepositMethodOnboardingFormSheet: Step & { onPressDepositMethod: (id: string) => void }
  LowBalanceDepositFormSheet: undefined
  OneClickPaymentInfoFormSheet: { isOneClickActive: boolean }
  DepositStatus: { depositId?: string; depositSuccess?: boolean } | undefined
  DepositFormRedirect: { forwardUrl: string; formParameters: Record<string, string>; depositId?: string }
}

export function DepositNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="DepositMethodSelection"
        getComponent={() =>
          require('./methods/DepositMethodSelectionScreenWithAuthentication')
            .DepositMethodSelectionScreenWithAuthentication
        }
        options={{ title: translate('profile.deposit.methodSelectionScreenTitle') }}
      />
      <Stack.Screen
        name="DepositAmountSelection"
        getComponent={() =>
          require('./amount/DepositAmountSelectionScreenWithAuthentication')
            .DepositAmountSelectionScreenWithAuthentication
        }
        options={{ title: translate('profile.deposit.amountSelectionScreenTitle') }}
      />
      <Stack.Screen
        name="DepositBonusSelection"
        getComponent={() => require('./bonus/DepositBonusSelectionScreen').DepositBonusSelectionScreen}
        // The form that asks for a bonus may stand in a sheet.
        options={screen => ({
          ...getModalScreenOptions(screen),
          title: translate('profile.deposit.bonusSelectionScreenTitle'),
        })}
      />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen
          name="PromotionsFormSheet"
          getComponent={() => require('./onboarding/PromotionsFormSheet').PromotionsFormSheet}
          options={{ sheetAllowedDetents: FULL }}
        />
        <Stack.Screen
          name="DepositLimitOnboardingFormSheet"
          getComponent={() => require('./onboarding/DepositLimitOnboardingFormSheet').DepositLimitOnboardingFormSheet}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
        <Stack.Screen
          name="DepositMoneyOnboardingFormSheet"
          getComponent={() => require('./onboarding/DepositMoneyOnboardingFormSheet').DepositMoneyOnboardingFormSheet}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
        <Stack.Screen
          name="DepositMethodOnboardingFormSheet"
          getComponent={() => require('./onboarding/DepositMethodOnboardingFormSheet').DepositMethodOnboardingFormSheet}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
        <Stack.Screen
          name="LowBalanceDepositFormSheet"
          getComponent={() => require('./low-balance/LowBalanceDepositFormSheet').LowBalanceDepositFormSheet}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
        <Stack.Screen
          name="OneClickPaymentInfoFormSheet"
          getComponent={() => require('./amount/OneClickPaymentInfoFormSheet').OneClickPaymentInfoFormSheet}
        />
      </Stack.Group>
    </Stack.Group>
  )
}

/** These exist only during a login. */
export function DepositModalsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={MODAL_SCREEN_OPTIONS}>
      <Stack.Screen
        name="DepositStatus"
        options={{ gestureEnabled: false }}
        getComponent={() => require('./status/DepositStatusModal').DepositStatusModal}
      />
      <Stack.Screen
        name="DepositFormRedirect"
        options={OUTSIDE_PAGE_OPTIONS}
        getComponent={() => require('./status/DepositFormRedirectModal').DepositFormRedirectModal}
      />
    </Stack.Group>
  )
}
