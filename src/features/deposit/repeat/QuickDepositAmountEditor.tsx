import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import type { LastDepositInfo } from '@/store/operations/deposits'
import { DepositAmountInput } from '../amount/DepositAmountInput'
import { StartDepositFormError } from '../amount/StartDepositFormError'
import { useDepositForm } from '../amount/useDepositForm'
import { useOneClick } from '../amount/useOneClick'
import { DEFAULT_DEPOSIT_AMOUNT_SUGGESTIONS } from '../methods/depositMethods'
import { useDepositAllowedGuard } from '../methods/useDepositAllowedGuard'

/** Repeats a deposit with another amount. */
export function QuickDepositAmountEditor({ data: { id, method, amount, requiredFields } }: { data: LastDepositInfo }) {
  const { t } = useTranslation()
  const { isOneClickActive, isOneClickResolved } = useOneClick(method)
  const { depositMethod, formState, mutationState, submit } = useDepositForm(id, { ...requiredFields, amount })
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
        onPress={() =>
          guard(() => submit(isOneClickActive ? 'oneClickDeposit' : 'deposit', { iban: requiredFields?.iban }))
        }
      />
    </>
  )
}
