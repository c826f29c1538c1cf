import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { AccountPage } from '@/common/account/AccountPage'
import { bankAccountRefusal } from '@/common/account/bankAccountRules'
import { useAccountForm } from '@/common/account/useAccountForm'
import { format } from '@/common/banks/iban'
import { refreshAccounts } from '@/core/reading/refreshes'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { FormError } from '@/design-system/components/FormError'
import { TextInput } from '@/design-system/components/TextInput'
import { useTranslation } from '@/i18n/useTranslation'
import { useArchiveBankAccountHook } from '@/store/api/bank-accounts'
import { getReason } from '@/store/helpers/getReason'
import { useDropBeneath } from '../useDropBeneath'
import { useFindBankAccount } from './useFindBankAccount'

export const ArchiveBankAccountModalWithAuthentication = () => (
  <AccountPage>
    <ArchiveBankAccount />
  </AccountPage>
)

/** Asks why a bank account is to go, and removes it. */
function ArchiveBankAccount() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { bankAccountNumber } = useParams('ArchiveBankAccount')
  const { formState, errorMessage } = useArchiveBankAccountForm(bankAccountNumber)
  return (
    <>
      <Typography.Display6 role="heading">
        {t('profile.verifications.bankAccount.archiveBankAccountDescription', {
          bankAccountNumber: format(bankAccountNumber),
        })}
      </Typography.Display6>
      <Card enableGutters>
        <TextInput
          {...formState.getFieldProps('reason')}
          required
          multiline
          numberOfLines={3}
          label={t('profile.verifications.bankAccount.reasonTextInputLabel')}
          returnKeyType="done"
          submitBehavior="submit"
          onSubmitEditing={formState.handleSubmit}
        />
        <FormError>{errorMessage}</FormError>
        <View style={styles.buttons}>
          <Button
            color="error"
            title={t('profile.verifications.bankAccount.archiveBankAccountButton')}
            loading={formState.isSubmitting}
            onPress={formState.handleSubmit}
          />
          <Button
            type="secondary"
            title={t('profile.verifications.bankAccount.cancelButton')}
            disabled={formState.isSubmitting}
            onPress={close}
          />
        </View>
      </Card>
    </>
  )
}

function useArchiveBankAccountForm(bankAccountNumber: string) {
  const { t } = useTranslation()
  const archive = useArchiveBankAccountHook()
  const findAccount = useFindBankAccount()
  const dropAccount = useDropBeneath('BankAccountVerification')
  const { close } = useOwnScreen()
  return useAccountForm({
    changes: ['bankAccounts'],
    initialValues: { reason: '' },
    validate: ({ reason }) => ({ reason: reason ? undefined : t('common.validation.reason.required') }),
    send: ({ reason }) => archive({ bankAccountNumber, reason }),
    lookUp: {
      before: () => findAccount(bankAccountNumber),
      find: async (_, account) => !!account && !(await findAccount(bankAccountNumber)),
    },
    async findDone() {
      if (await findAccount(bankAccountNumber)) return false
      dropAccount()
      close()
      return true
    },
    toastId: 'ArchiveBankAccountToast',
    success: t('profile.verifications.bankAccount.archiveBankAccountSuccessMessage', {
      bankAccountNumber: format(bankAccountNumber),
    }),
    refusal: error =>
      getReason(error) === 'CurrentBankAccount'
        ? { general: 'profile.verifications.bankAccount.archiveMainBankAccountErrorMessage' }
        : bankAccountRefusal,
    refresh: refreshAccounts,
    onSuccess: dropAccount,
  })
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ buttons: { gap: gridSize() } }))
