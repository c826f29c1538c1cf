import { Button } from '@/design-system/atoms/Button'
import { FormError } from '@/design-system/components/FormError'
import { useWithdrawalRefusalAction } from '../methods/withdrawalRefusals'
import type { WithdrawalRefusal } from './useStartWithdrawal'

/** Why a withdrawal could not start, with the way to what the player can do about it. */
export function StartWithdrawalError({ text, reason }: Partial<WithdrawalRefusal>) {
  const wayOut = useWithdrawalRefusalAction(reason)
  return (
    <>
      <FormError style={styles.error}>{text}</FormError>
      {wayOut && <Button type="secondary" title={wayOut.label} onPress={wayOut.action} />}
    </>
  )
}

// The column has room of its own between its parts.
const styles = { error: { marginBottom: 0 } }
