import type { EVerificationStatus } from '@/base/enums'
import { useGetVerificationsHook, useGetVerificationStatusesHook } from '@/store/api/verifications'
import type { VerificationFile } from '@/store/operations/account'
import { hasArrived, type Proofs } from './proofs'

type Entry = { status: EVerificationStatus; documentCount?: number }

/** Finds out whether a document has arrived, by what the back end says of that which it proves. */
export function useDocumentLookUp({ fileType, bankAccount, wallet }: Omit<VerificationFile, 'file'>) {
  const readStatuses = useGetVerificationStatusesHook()
  const readVerifications = useGetVerificationsHook()

  async function findEntry(): Promise<Entry | undefined> {
    if (!bankAccount && !wallet) {
      const type = fileType === 'Domicile' ? 'Address' : fileType
      return (await readStatuses()).find(entry => entry.type === type)
    }
    const { bankAccounts, wallets } = await readVerifications()
    return bankAccount
      ? bankAccounts?.find(entry => entry.bankAccountNumber === bankAccount)
      : wallets?.find(entry => entry.wallet?.walletId === wallet?.walletId)
  }
  async function describe(): Promise<Proofs> {
    const { status, documentCount = 0 } = (await findEntry()) ?? {}
    return { isUnderReview: status === 'WaitingForApproval', documentCount }
  }
  return {
    before: describe,
    find: async (_: unknown, before: Proofs) => hasArrived(before, await describe()),
  }
}
