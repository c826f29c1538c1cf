import { useNavigation } from '@react-navigation/native'
import { PaymentMethodListItem } from '@/common/payments/PaymentMethodListItem'
import { useToasts } from '@/design-system/toasts/useToasts'
import type { WithdrawalMethodInfo } from '@/store/operations/withdrawals'
import { useWithdrawalMethodTexts } from './useWithdrawalMethodTexts'
import { useWithdrawalMethodNotAllowedErrorMessage } from './withdrawalRefusals'

/** A way out to choose; one that the player may not use now says why instead. */
export function WithdrawalMethodListItem({ withdrawalMethod }: { withdrawalMethod: WithdrawalMethodInfo }) {
  const navigation = useNavigation()
  const { title } = useWithdrawalMethodTexts(withdrawalMethod)
  const refusal = useWithdrawalMethodNotAllowedErrorMessage(withdrawalMethod)
  const { paymentMethodId = '', allowed, testUserOnly } = withdrawalMethod

  function choose() {
    if (allowed) navigation.navigate('WithdrawalAmountSelection', { paymentMethodId })
    else useToasts.getState().show({ description: refusal }, { type: 'error', id: 'WithdrawalMethodNotAllowedToast' })
  }

  return <PaymentMethodListItem method={withdrawalMethod} name={title} isForTestUsers={testUserOnly} onPress={choose} />
}
