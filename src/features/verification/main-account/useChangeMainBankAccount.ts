import { type BankAccountValues, bankAccountRefusal, getBankAccountReason } from '@/common/account/bankAccountRules'
import { refreshAccounts } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useAddBankAccount, useSetMainBankAccount } from '@/store/api/bank-accounts'

const shared = {
  toastId: 'ChangeMainBankAccountToast',
  getReason: getBankAccountReason,
  refresh: refreshAccounts,
}

/** Chooses the account for deposits and withdrawals: one that is there, or a new one. Both end by telling the outcome. */
export function useChangeMainBankAccount() {
  const { t } = useTranslation()
  const main = useSetMainBankAccount()
  const account = useAddBankAccount()

  const { run: setMainBankAccount, isRunning: isPending } = useWrite({
    ...shared,
    run: (bankAccountId: number) => main.mutateAsync({ bankAccountId }),
    success: t('profile.settings.currentBankAccount.updateMainBankAccountSuccessMessage'),
    refusal: {
      ...bankAccountRefusal,
      general: 'profile.settings.currentBankAccount.updateMainBankAccountErrorMessage',
    },
  })
  const { run: addNewBankAccount } = useWrite({
    ...shared,
    run: (data: BankAccountValues) => account.mutateAsync({ data }),
    refusal: { ...bankAccountRefusal, general: 'profile.settings.currentBankAccount.addNewBankAccountErrorMessage' },
    onSuccess: ({ id }) => setMainBankAccount(id),
  })
  return { setMainBankAccount, addNewBankAccount, isPending }
}
