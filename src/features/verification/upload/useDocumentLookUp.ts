import { useGetVerificationsHook, useGetVerificationStatusesHook } from '@/store/api/verifications'
import type { VerificationFile } from '@/store/operations/account'

/** Finds out whether a document has arrived, by what the back end says of that which it proves. */
export function useDocumentLookUp({ fileType, bankAccount, wallet }: Omit<VerificationFile, 'file'>) {
  const readStatuses = useGetVerificationStatusesHook()
  const readVerifications = useGetVerificationsHook()

  async function describe() {
    if (!bankAccount && !wallet) {
      const type = fileType === 'Domicile' ? 'Address' : fileType
      return (await readStatuses()).find(entry => entry.type === type)?.status
    }
    const { bankAccounts, wallets } = await readVerifications()
    return bankAccount
      ? bankAccounts?.find(entry => entry.bankAccountNumber === bankAccount)?.documentCount
      : wallets?.find(entry => entry.wallet?.walletId === wallet?.walletId)?.status
  }
  return {
    before: describe,
    async find(_: unknown, before: Awaited<ReturnType<typeof describe>>) {
      const now = await describe()
      return now !== undefined && now !== before
    },
  }
}
