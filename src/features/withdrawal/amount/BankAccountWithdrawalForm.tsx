import { useNavigation } from '@react-navigation/native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { getAccountOption } from '@/common/banks/getAccountOption'
import { PickerInput } from '@/common/forms/PickerInput'
import { Button } from '@/design-system/atoms/Button'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { isVerified } from '@/store/helpers/isVerified'
import type { BankAccountOverviewItem } from '@/store/operations/bank-accounts'
import type { WithdrawalMethod } from '../methods/findMethod'
import { AccountOwnerText } from './AccountOwnerText'
import type { WithdrawalFormState } from './useWithdrawalForm'
import { WithdrawalNote } from './WithdrawalNote'
import { listAccounts, needsProof } from './withdrawalRules'

type BankAccountWithdrawalFormProps = {
  method: WithdrawalMethod
  accounts: BankAccountOverviewItem[]
  formState: WithdrawalFormState
}

/** The bank account that receives the money, if the player may choose it at all. */
export function BankAccountWithdrawalForm({ method, accounts, formState }: BankAccountWithdrawalFormProps) {
  const { t } = useTranslation()
  const { appearance } = useUnistyles().theme
  const navigation = useNavigation()
  const { canChangeDestination, destination } = method
  const { value, error } = formState.getFieldProps('bankAccountNumber')
  const choices = listAccounts(accounts, method)
  const chosen = choices.find(({ iban }) => iban === value)

  return (
    <>
      <PickerInput
        label={t('profile.withdraw.bankAccountNumberTextInputLabel')}
        options={choices.map(({ iban, status }) => getAccountOption(iban, isVerified(status), appearance))}
        selectedValue={value}
        onValueChange={iban => formState.setFieldValue('bankAccountNumber', iban)}
        disabled={!choices.length || !canChangeDestination || formState.isSubmitting}
        error={!!error}
      />
      <AccountOwnerText method={method} accountHolderName={chosen?.accountHolderName} />
      {chosen && needsProof(method, chosen) && (
        <WithdrawalNote
          status={chosen.status}
          title={t('profile.withdraw.bankAccountVerificationRequiredNoteTitle')}
          description={t('profile.withdraw.bankAccountVerificationRequiredNoteBody')}
          button={t('profile.withdraw.verifyBankAccountButton')}
          onPress={() => navigation.navigate('BankAccountVerification', { bankAccountNumber: chosen.iban })}
        />
      )}
      {!!destination && !canChangeDestination && !choices.length && (
        <WithdrawalNote
          title={t('profile.withdraw.bankAccountVerificationNotFoundNoteTitle')}
          description={t('profile.withdraw.bankAccountVerificationNotFoundNoteBody', { iban: destination })}
        />
      )}
      {canChangeDestination && (
        <Button
          type="secondary"
          iconLeft={IconSource.Plus}
          testID="AddBankAccountButton"
          title={t('profile.withdraw.addBankAccountButton')}
          onPress={() => navigation.navigate('AddBankAccount')}
          style={styles.button}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ button: { marginBottom: gridSize(2) } }))
