import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { VerificationBadge } from '@/common/account/VerificationBadge'
import { ReadContent } from '@/common/reads/ReadContent'
import { useParams } from '@/core/screens/useParams'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useGetPaymentCredentialById } from '@/store/api/payment-credentials'
import { RefreshablePage } from '../RefreshablePage'
import { CredentialOptions } from './CredentialOptions'
import { CredentialPicture } from './CredentialPicture'

export const PaymentCredentialDetailsWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <PaymentCredentialDetails />
  </UserAuthenticationWrapper>
)

function PaymentCredentialDetails() {
  const { credentialId } = useParams('PaymentCredentialDetails')
  const read = useGetPaymentCredentialById(credentialId)
  return (
    <RefreshablePage refetch={read.refetch}>
      <ReadContent read={read} loader={<ActivityIndicator />}>
        {credential => (
          <>
            <VerificationBadge status={credential.status} containerStyle={styles.badge} />
            <CredentialPicture {...credential} />
            <CredentialOptions {...credential} />
          </>
        )}
      </ReadContent>
    </RefreshablePage>
  )
}

const styles = { badge: { alignSelf: 'center' } } as const
