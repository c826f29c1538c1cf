import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import type { StartWithdrawalRequest } from '@/store/operations/withdrawals'
import { WithdrawalAmountScreenWithAuthentication } from './amount/WithdrawalAmountScreenWithAuthentication'
import { WithdrawalCompletionScreenWithAuthentication } from './completion/WithdrawalCompletionScreenWithAuthentication'
import { WithdrawalMethodSelectionScreenWithAuthentication } from './methods/WithdrawalMethodSelectionScreenWithAuthentication'

export type WithdrawalRoutes = {
  WithdrawalMethodSelection: NoParams
  WithdrawalAmountSelection: { paymentMethodId: string }
  WithdrawalCompletion: StartWithdrawalRequest
}

export const WithdrawalNavigationStack = createScreens<WithdrawalRoutes>({
  WithdrawalMethodSelection: {
    screen: () => WithdrawalMethodSelectionScreenWithAuthentication,
    title: 'profile.withdraw.methodSelectionScreenTitle',
    path: 'money/withdrawals',
  },
  WithdrawalAmountSelection: {
    screen: () => WithdrawalAmountScreenWithAuthentication,
    title: 'profile.withdraw.amountSelectionScreenTitle',
  },
  WithdrawalCompletion: {
    screen: () => WithdrawalCompletionScreenWithAuthentication,
    title: 'profile.withdraw.completeWithdrawScreenTitle',
  },
})
