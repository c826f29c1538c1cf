import { Keyboard } from 'react-native'
import { useForm } from '@/base/forms/useForm'
import { AddBankAccountForm } from '@/common/account/AddBankAccountForm'
import { validateBankAccount } from '@/common/account/bankAccountRules'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useGetBankAccountOverview } from '@/store/api/bank-accounts'
import { useChangeMainBankAccount } from './useChangeMainBankAccount'

export const AddMainBankAccountModalWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <AddMainBankAccountModal />
  </UserAuthenticationWrapper>
)

/** Registers an account that becomes the main one at once. */
function AddMainBankAccountModal() {
  const { close } = useOwnScreen()
  const { addNewBankAccount } = useChangeMainBankAccount()
  const registered = useGetBankAccountOverview().data?.map(({ iban }) => iban)
  const formState = useForm({
    initialValues: { iban: '', accountHolderName: '' },
    validate: values => validateBankAccount(values, registered),
    async onSubmit(values) {
      Keyboard.dismiss()
      await addNewBankAccount(values)
      close()
    },
  })
  return <AddBankAccountForm formState={formState} isPending={formState.isSubmitting} />
}
