import { AccountPage } from '@/common/account/AccountPage'
import { useParams } from '@/core/screens/useParams'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import { AccountCard } from '../AccountCard'
import { DeclinedNote } from '../upload/DeclinedNote'
import { DocumentForm } from '../upload/DocumentForm'
import { isUploadLocked } from '../upload/isUploadLocked'
import { useDocument } from '../upload/useDocument'
import { useIsUsedUp } from '../upload/useIsUsedUp'
import { useVerifications } from '../useVerifications'

export const WalletVerificationScreenWithAuthentication = () => (
  <AccountPage>
    <WalletVerification />
  </AccountPage>
)

/** Proves that a wallet is the player's. */
function WalletVerification() {
  const { t } = useTranslation()
  const wallet = useParams('WalletVerification')
  const entry = useVerifications().data?.wallets?.find(entry => entry.wallet?.walletId === wallet.walletId)
  const isUsedUp = useIsUsedUp('Wallet', entry?.status)
  const document = useDocument({ proof: { fileType: 'Wallet', wallet } })

  return (
    <AccountCard name={entry?.wallet?.walletEmail} status={entry?.status}>
      <DeclinedNote status={entry?.status} isUsedUp={isUsedUp} />
      {!isUsedUp && (
        <>
          <Typography.Display6>{t('profile.verifications.wallet.informationText')}</Typography.Display6>
          <DocumentForm texts="wallet" document={document} isLocked={isUploadLocked(entry?.status)} />
        </>
      )}
    </AccountCard>
  )
}
