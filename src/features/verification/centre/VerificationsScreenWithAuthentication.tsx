import { useNavigation } from '@react-navigation/native'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { RowsCard } from '@/common/layout/RowsCard'
import { ReadContent } from '@/common/reads/ReadContent'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useGetVerificationStatuses } from '@/store/api/verifications'
import { RefreshablePage } from '../RefreshablePage'
import { VerificationListItem } from './VerificationListItem'
import { listVerifications } from './verificationTypes'

export const VerificationsScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <VerificationsScreen />
  </UserAuthenticationWrapper>
)

/** What is asked of the player, and how far each verification has come. */
function VerificationsScreen() {
  const navigation = useNavigation()
  const read = useGetVerificationStatuses()
  return (
    <RefreshablePage refetch={read.refetch}>
      <ReadContent
        read={read}
        loader={<ActivityIndicator />}
        isEmpty={() => false}
        failure={{ goBack: () => goBackOrHome(navigation) }}
      >
        {statuses => (
          <RowsCard>
            {listVerifications(statuses).map(verification => (
              <VerificationListItem key={verification.type} {...verification} />
            ))}
          </RowsCard>
        )}
      </ReadContent>
    </RefreshablePage>
  )
}
