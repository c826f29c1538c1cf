import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { AccountPage } from '@/common/account/AccountPage'
import { isSameIban } from '@/common/account/bankAccountRules'
import { VerificationBadge } from '@/common/account/VerificationBadge'
import { format } from '@/common/banks/iban'
import { FilePickerStatus } from '@/common/files/FilePickerStatus'
import { useParams } from '@/core/screens/useParams'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import type { BankAccountVerificationEntry } from '@/store/operations/verifications'
import { AccountCard } from '../AccountCard'
import { DeclinedNote } from '../upload/DeclinedNote'
import { DocumentForm } from '../upload/DocumentForm'
import { isUploadLocked } from '../upload/isUploadLocked'
import { useDocument } from '../upload/useDocument'
import { useVerifications } from '../useVerifications'

export const BankVerificationScreenWithAuthentication = () => (
  <AccountPage>
    <BankVerification />
  </AccountPage>
)

/** While a document is looked at, others may still follow. */
const canUpload = ({ hasReachedMaxAmountOfDocuments, status }: BankAccountVerificationEntry) =>
  !hasReachedMaxAmountOfDocuments && status !== 'Verified' && status !== 'VerifiedByDeposit'

/** Proves that an account is the player's. */
function BankVerification() {
  const { t } = useTranslation()
  const { bankAccountNumber: opened } = useParams('BankAccountVerification')
  // Other screens know the account as the player has typed its number.
  const account = useVerifications().data?.bankAccounts?.find(entry => isSameIban(entry.bankAccountNumber, opened))
  const bankAccountNumber = account?.bankAccountNumber ?? opened
  const document = useDocument({
    proof: { fileType: 'BankAccount', bankAccount: bankAccountNumber },
    success: t('profile.verifications.bankAccount.uploadVerificationFileSuccessMessage'),
  })

  const isOpen = !account || canUpload(account)

  return (
    <AccountCard name={account && format(bankAccountNumber)} status={account?.status}>
      <DeclinedNote status={account?.status} isUsedUp={!isOpen && !isUploadLocked(account.status)} />
      {isOpen && <Typography.Display6>{t('profile.verifications.bankAccount.informationText')}</Typography.Display6>}
      {account && account.documentCount > 0 && (
        <View style={styles.documents}>
          {Array.from({ length: account.documentCount }, (_, index) => (
            <FilePickerStatus key={index}>
              <VerificationBadge status={account.status} containerStyle={styles.badge} />
            </FilePickerStatus>
          ))}
        </View>
      )}
      {isOpen && <DocumentForm texts="bankAccount" document={document} />}
    </AccountCard>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // The last row brings room of its own.
  documents: { marginBottom: -gridSize(2) },
  badge: { flexShrink: 1 },
}))
