import { useNavigation } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { PaymentMethodListItem } from '@/common/payments/PaymentMethodListItem'
import { refreshMoney } from '@/core/reading/refreshes'
import { useToasts } from '@/design-system/toasts/useToasts'
import type { WithdrawalMethodInfo } from '@/store/operations/withdrawals'
import { useWithdrawalMethodTexts } from './useWithdrawalMethodTexts'
import { useWithdrawalMethodNotAllowedErrorMessage, useWithdrawalRefusalAction } from './withdrawalRefusals'

/** A way out to choose; one that the player may not use now says why instead. */
export function WithdrawalMethodListItem({ withdrawalMethod }: { withdrawalMethod: WithdrawalMethodInfo }) {
  const navigation = useNavigation()
  const client = useQueryClient()
  const { title } = useWithdrawalMethodTexts(withdrawalMethod)
  const refusal = useWithdrawalMethodNotAllowedErrorMessage(withdrawalMethod)
  const { paymentMethodId = '', allowed, notAllowedReasons, testUserOnly } = withdrawalMethod
  const wayOut = useWithdrawalRefusalAction(notAllowedReasons?.[0])

  function choose() {
    if (allowed) return navigation.navigate('WithdrawalAmountSelection', { paymentMethodId })
    useToasts.getState().show(
      { description: wayOut?.isUnderReview ? wayOut.label : refusal },
      {
        type: 'error',
        id: 'WithdrawalMethodNotAllowedToast',
        action: wayOut && !wayOut.isUnderReview ? { label: wayOut.label, onPress: wayOut.action } : undefined,
      },
    )
    // Read again, because the reason may be gone when the player tries again.
    void refreshMoney(client)
  }

  return <PaymentMethodListItem method={withdrawalMethod} name={title} isForTestUsers={testUserOnly} onPress={choose} />
}
