import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import type { LastDepositInfo } from '@/store/records/deposits'
import { DepositAmountInput } from './DepositAmountInput'
import { DEFAULT_DEPOSIT_AMOUNT_SUGGESTIONS } from './depositMethods'
import { StartDepositFormError } from './StartDepositFormError'
import { useDepositAllowedGuard } from './useDepositAllowedGuard'
import { useDepositForm } from './useDepositForm'
import { useOneClick } from './useOneClick'

/** Repeats a deposit with another amount. */
export function QuickDepositAmountEditor({ data: { id, method, amount, requiredFields } }: { data: LastDepositInfo }) {
  const { t } = useTranslation()
  const { isOneClickActive, isOneClickResolved } = useOneClick(method)
  const { depositMethod, formState, mutationState, submit } = useDepositForm(
    id,
    { ...requiredFields, amount },
    { attachSelectedBonus: false },
  )
  const guard = useDepositAllowedGuard(depositMethod)
  const { values, touched, errors, setFieldValue, setFieldTouched } = formState
  const error = touched.amount ? errors.amount : undefined

  return (
    <>
      <DepositAmountInput
        amounts={depositMethod?.depositAmountSuggestions ?? DEFAULT_DEPOSIT_AMOUNT_SUGGESTIONS}
        depositMethod={depositMethod}
        placeholder={t('profile.deposit.amountPlaceholder')}
        initialCustomAmount={values.amount}
        onChange={value => setFieldValue('amount', value)}
        onBlur={() => setFieldTouched('amount')}
        error={!!error}
        helperText={error}
      />
      <StartDepositFormError {...mutationState} depositMethod={depositMethod} style={{ marginBottom: 0 }} />
      <Button
        title={t('profile.deposit.quickDepositButton')}
        loading={mutationState.isPending || !isOneClickResolved || !depositMethod}
        onPress={() => guard(() => submit(isOneClickActive ? 'oneClickDeposit' : 'deposit'))}
      />
    </>
  )
}
