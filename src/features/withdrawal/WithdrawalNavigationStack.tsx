import type { NoParams, StackProps } from '@/core/screens/AppStack'
import { translate } from '@/i18n/useTranslation'
import type { StartWithdrawalRequest } from '@/store/records/withdrawals'

export type WithdrawalRoutes = {
  WithdrawalMethodSelection: NoParams
  WithdrawalAmountSelection: { paymentMethodId: string }
  WithdrawalCompletion: StartWithdrawalRequest
}

export function WithdrawalNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="WithdrawalMethodSelection"
        getComponent={() =>
          require('./methods/WithdrawalMethodSelectionScreenWithAuthentication')
            .WithdrawalMethodSelectionScreenWithAuthentication
        }
        options={{ title: translate('profile.withdraw.methodSelectionScreenTitle') }}
      />
      <Stack.Screen
        name="WithdrawalAmountSelection"
        getComponent={() =>
          require('./amount/WithdrawalAmountScreenWithAuthentication').WithdrawalAmountScreenWithAuthentication
        }
        options={{ title: translate('profile.withdraw.amountSelectionScreenTitle') }}
      />
      <Stack.Screen
        name="WithdrawalCompletion"
        getComponent={() =>
          require('./completion/WithdrawalCompletionScreenWithAuthentication')
            .WithdrawalCompletionScreenWithAuthentication
        }
        options={{ title: translate('profile.withdraw.completeWithdrawScreenTitle') }}
      />
    </Stack.Group>
  )
}
