import { Card } from '@/design-system/components/Card'
import { CheckboxInput } from '@/design-system/components/CheckboxInput'
import { TextInput } from '@/design-system/components/TextInput'
import { useTranslation } from '@/i18n/useTranslation'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { isOneClickMethod } from '../methods/depositMethods'
import type { useDepositForm } from './useDepositForm'

type RequiredFieldsProps = {
  depositMethod: DepositPaymentMethod
  formState: ReturnType<typeof useDepositForm>['formState']
}

/** What a method asks for beside the amount, always in the same order. */
export function RequiredFields({
  depositMethod,
  formState: { values, getFieldProps, setFieldValue },
}: RequiredFieldsProps) {
  const { t } = useTranslation()
  const requiredFields = depositMethod.requiredFields ?? []
  const hasCheckbox = requiredFields.includes('UsePreviousCard') && !isOneClickMethod(depositMethod.method)
  if (!hasCheckbox && requiredFields.every(field => field === 'UsePreviousCard')) return null

  return (
    <Card enableGutters>
      {requiredFields.includes('Code') && (
        <TextInput
          {...getFieldProps('code')}
          label={t('profile.deposit.codeTextInputLabel')}
          mask="9999 9999 9999 9999"
          keyboardType="number-pad"
        />
      )}
      {requiredFields.includes('VerificationCode') && (
        <TextInput
          {...getFieldProps('verificationCode')}
          label={t('profile.deposit.verificationCodeTextInputLabel')}
          autoCapitalize="none"
          autoCorrect={false}
        />
      )}
      {requiredFields.includes('WalletId') && (
        <TextInput
          {...getFieldProps('walletId')}
          label={t('profile.deposit.walletIdTextInputLabel')}
          autoCapitalize="none"
          autoCorrect={false}
        />
      )}
      {hasCheckbox && (
        <CheckboxInput
          value={values.usePreviousCard}
          onValueChange={isChecked => setFieldValue('usePreviousCard', isChecked)}
        >
          {t('profile.deposit.usePreviousCardCheckboxInputLabel')}
        </CheckboxInput>
      )}
    </Card>
  )
}
