import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ReadContent } from '@/common/reads/ReadContent'
import { joinReads } from '@/core/reading/joinReads'
import { useParams } from '@/core/screens/useParams'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useGetPaymentCredentialById } from '@/store/api/payment-credentials'
import { RefreshablePage } from '../RefreshablePage'
import { findActions } from './credentialRules'
import { UploadPaymentCredentialDocumentsForm } from './UploadPaymentCredentialDocumentsForm'
import { usePaymentCredentialActions } from './usePaymentCredentialActions'

export const UploadPaymentCredentialDocumentsScreen = () => (
  <UserAuthenticationWrapper>
    <UploadPaymentCredentialDocuments />
  </UserAuthenticationWrapper>
)

function UploadPaymentCredentialDocuments() {
  const { credentialId } = useParams('UploadPaymentCredentialDocuments')
  const read = joinReads({
    credential: useGetPaymentCredentialById(credentialId),
    catalogue: usePaymentCredentialActions(),
  })
  return (
    <RefreshablePage refetch={read.refetch}>
      <ReadContent read={read} loader={<ActivityIndicator />}>
        {({ credential, catalogue }) => (
          <UploadPaymentCredentialDocumentsForm
            paymentCredential={credential}
            actionOverview={findActions(catalogue, credential.credentialType)}
          />
        )}
      </ReadContent>
    </RefreshablePage>
  )
}
