import { type BankAccountValues, bankAccountRefusal } from '@/common/account/bankAccountRules'
import { refreshAccounts } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import {
  useAddBankAccountHook,
  useGetBankAccountOverviewHook,
  useSetMainBankAccountHook,
} from '@/store/api/bank-accounts'
import { useFindBankAccount } from '../bank-accounts/useFindBankAccount'

/** Chooses the account for deposits and withdrawals: one that is there, or a new one. Both end by telling the outcome. */
export function useChangeMainBankAccount() {
  const { t } = useTranslation()
  const setMain = useSetMainBankAccountHook()
  const addAccount = useAddBankAccountHook()
  const readAccounts = useGetBankAccountOverviewHook()
  const findAccount = useFindBankAccount()

  const { run: setMainBankAccount, isRunning: isPending } = useWrite({
    changes: ['mainBankAccount'],
    run: (bankAccountId: number) => setMain(bankAccountId),
    lookUp: {
      find: async bankAccountId =>
        (await readAccounts()).some(({ id, defaultAccount }) => defaultAccount && id === bankAccountId),
    },
    toastId: 'ChangeMainBankAccountToast',
    success: t('profile.settings.currentBankAccount.updateMainBankAccountSuccessMessage'),
    refusal: {
      ...bankAccountRefusal,
      general: 'profile.settings.currentBankAccount.updateMainBankAccountErrorMessage',
    },
    refresh: refreshAccounts,
  })
  const { run: addNewBankAccount } = useWrite({
    changes: ['bankAccounts'],
    run: (data: BankAccountValues) => addAccount(data),
    lookUp: {
      before: async ({ iban }) => !!(await findAccount(iban)),
      find: async ({ iban }, isKnown) => (!isKnown && (await findAccount(iban))) || false,
    },
    // Its end, which is told without words, must not take away what is told of the change that follows.
    toastId: 'AddMainBankAccountToast',
    refusal: { ...bankAccountRefusal, general: 'profile.settings.currentBankAccount.addNewBankAccountErrorMessage' },
    refresh: refreshAccounts,
    onSuccess: ({ id }) => setMainBankAccount(id),
  })
  return { setMainBankAccount, addNewBankAccount, isPending }
}
