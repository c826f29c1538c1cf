import { AddBankAccountForm } from '@/common/account/AddBankAccountForm'
import { bankAccountRefusal, validateBankAccount } from '@/common/account/bankAccountRules'
import { useAccountForm } from '@/common/account/useAccountForm'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { refreshAccounts } from '@/core/reading/refreshes'
import { useAddBankAccountHook } from '@/store/api/bank-accounts'
import { useDropBeneath } from '../useDropBeneath'
import { useFindBankAccount } from './useFindBankAccount'

export const AddBankAccountModalWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <AddBankAccountModal />
  </UserAuthenticationWrapper>
)

function AddBankAccountModal() {
  const { formState, errorMessage } = useAddBankAccountForm()
  return <AddBankAccountForm formState={formState} isPending={formState.isSubmitting} errorMessage={errorMessage} />
}

function useAddBankAccountForm() {
  const add = useAddBankAccountHook()
  const findAccount = useFindBankAccount()
  return useAccountForm({
    changes: ['bankAccounts'],
    initialValues: { iban: '', accountHolderName: '' },
    validate: values => validateBankAccount(values),
    send: values => add(values),
    lookUp: {
      before: async ({ values }) => !!(await findAccount(values.iban)),
      find: async ({ values }, isKnown) => (!isKnown && (await findAccount(values.iban))) || false,
    },
    toastId: 'AddBankAccountToast',
    // No message is needed, because the new account appears in the list.
    success: '',
    refusal: bankAccountRefusal,
    refresh: refreshAccounts,
    onSuccess: useDropBeneath('AddBankAccountOptions'),
  })
}
