import { PickerInput } from '@/common/forms/PickerInput'
import { useTranslation } from '@/i18n/useTranslation'
import type { CasinoLocation } from '@/store/operations/casinos'
import type { WithdrawalFormState } from './useWithdrawalForm'

/** The casino where the player collects the money. */
export function CasinoWithdrawalForm({
  casinos,
  formState,
}: {
  casinos: CasinoLocation[]
  formState: WithdrawalFormState
}) {
  const { t } = useTranslation()
  const { value, error } = formState.getFieldProps('casinoId')
  return (
    <PickerInput
      label={t('profile.withdraw.casinoPickerInputLabel')}
      options={casinos.map(({ casinoId, name }) => ({ label: name, value: casinoId }))}
      selectedValue={value}
      disabled={formState.isSubmitting}
      onValueChange={casinoId => formState.setFieldValue('casinoId', casinoId)}
      error={!!error}
    />
  )
}
