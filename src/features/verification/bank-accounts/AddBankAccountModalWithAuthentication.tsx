import { AddBankAccountForm } from '@/common/account/AddBankAccountForm'
import { bankAccountRefusal, validateBankAccount } from '@/common/account/bankAccountRules'
import { useAccountForm } from '@/common/account/useAccountForm'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { refreshAccounts } from '@/core/reading/refreshes'
import { useAddBankAccount } from '@/store/api/bank-accounts'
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
  const { mutateAsync } = useAddBankAccount()
  const findAccount = useFindBankAccount()
  return useAccountForm({
    changes: ['bankAccounts'],
    initialValues: { iban: '', accountHolderName: '' },
    validate: values => validateBankAccount(values),
    send: data => mutateAsync({ data }),
    lookUp: { find: async ({ values }) => (await findAccount(values.iban)) ?? false },
    toastId: 'AddBankAccountToast',
    // The new account stands in the list.
    success: '',
    refusal: bankAccountRefusal,
    refresh: refreshAccounts,
    onSuccess: useDropBeneath('AddBankAccountOptions'),
  })
}
