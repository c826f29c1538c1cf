import { useUnistyles } from 'react-native-unistyles'
import { getAccountOption, getVerifiedLabel } from '@/common/banks/getAccountOption'
import { PickerInput } from '@/common/forms/PickerInput'
import { useTranslation } from '@/i18n/useTranslation'
import { isVerified } from '@/store/helpers/isVerified'
import type { PaymentCredentialItem } from '@/store/operations/payment-credentials'
import type { WithdrawalMethod } from '../methods/findMethod'
import { AccountOwnerText } from './AccountOwnerText'
import { CredentialVerificationRequiredNote } from './CredentialVerificationRequiredNote'
import type { WithdrawalFormState } from './useWithdrawalForm'
import { isUsable } from './withdrawalRules'

type PaymentCredentialsWithdrawalFormProps = {
  method: WithdrawalMethod
  credentials: PaymentCredentialItem[]
  formState: WithdrawalFormState
}

/** The registered account, card or wallet that receives the money. */
export function PaymentCredentialsWithdrawalForm({
  method,
  credentials,
  formState,
}: PaymentCredentialsWithdrawalFormProps) {
  const { t } = useTranslation()
  const { appearance } = useUnistyles().theme
  const { value, error } = formState.getFieldProps('paymentCredentialId')
  const chosen = credentials.find(({ id }) => id === value)

  const options = credentials.map(credential => {
    const { id, identifier = '', credentialType, status } = credential
    const isReady = isUsable(credential) && isVerified(status)
    return credentialType === 'BankAccount'
      ? { ...getAccountOption(identifier, isReady, appearance), value: String(id) }
      : { label: getVerifiedLabel(identifier, isReady), value: String(id) }
  })

  return (
    <>
      {options.length > 0 && (
        <PickerInput
          label={t('profile.withdraw.paymentCredentialPickerInputLabel')}
          options={options}
          selectedValue={value === undefined ? undefined : String(value)}
          onValueChange={id => formState.setFieldValue('paymentCredentialId', Number(id))}
          disabled={!method.canChangeDestination || formState.isSubmitting}
          error={!!error}
        />
      )}
      <AccountOwnerText method={method} accountHolderName={chosen?.accountHolderName} />
      <CredentialVerificationRequiredNote method={method} paymentCredential={chosen} />
    </>
  )
}
