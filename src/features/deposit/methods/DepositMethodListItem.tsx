import { useQueryClient } from '@tanstack/react-query'
import { useUnistyles } from 'react-native-unistyles'
import { PaymentMethodListItem } from '@/common/payments/PaymentMethodListItem'
import { refreshMoney } from '@/core/reading/refreshes'
import { ListItem } from '@/design-system/components/ListItem'
import { IconSource } from '@/design-system/icons'
import { useToasts } from '@/design-system/toasts/useToasts'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { isSpainBankTransfer } from './depositMethods'
import { useDepositMethodNotAllowedErrorMessage } from './useDepositMethodNotAllowedErrorMessage'
import { useDepositRefusalAction } from './useDepositRefusalAction'
import { usePaymentMethodName } from './usePaymentMethodName'

type DepositMethodListItemProps = { depositMethod: DepositPaymentMethod; onPress: () => void }

/** A method to choose; one that the player may not use now says why instead. */
export function DepositMethodListItem({ depositMethod, onPress }: DepositMethodListItemProps) {
  const client = useQueryClient()
  const { appearance } = useUnistyles().theme
  const name = usePaymentMethodName(depositMethod)
  const refusal = useDepositMethodNotAllowedErrorMessage(depositMethod)
  const wayOut = useDepositRefusalAction(depositMethod.notAllowedReasons?.[0])

  function choose() {
    if (depositMethod.allowed) return onPress()
    const action = wayOut && { label: wayOut.label, onPress: wayOut.action }
    useToasts.getState().show({ description: refusal }, { type: 'error', id: 'DepositMethodNotAllowedToast', action })
    // Read again, because the reason may be gone when the player tries again.
    void refreshMoney(client)
  }

  return (
    <PaymentMethodListItem
      method={depositMethod}
      name={name}
      isForTestUsers={depositMethod.testUsersOnly}
      icon={
        isSpainBankTransfer(depositMethod.id) && (
          <ListItem.IconSvg
            source={IconSource[appearance === 'dark' ? 'TransferenciaBancariaDark' : 'TransferenciaBancariaLight']}
            size={40}
          />
        )
      }
      onPress={choose}
    />
  )
}
