import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ReadContent } from '@/common/reads/ReadContent'
import { joinReads } from '@/core/reading/joinReads'
import { mapRead } from '@/core/reading/mapRead'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Typography } from '@/design-system/atoms/Typography'
import { useListPaymentCredentials } from '@/store/api/payment-credentials'
import { RefreshablePage } from '../RefreshablePage'
import { useHasBankConsent } from '../useHasBankConsent'
import { AddPaymentCredentialButton } from './AddPaymentCredentialButton'
import { groupCredentials } from './credentialRules'
import { getCredentialTypeName } from './getCredentialTypeName'
import { PaymentCredentialCard } from './PaymentCredentialCard'
import { usePaymentCredentialActions } from './usePaymentCredentialActions'

export const PaymentCredentialsWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <PaymentCredentials />
  </UserAuthenticationWrapper>
)

/** All means of payment that the player has registered, by type. */
function PaymentCredentials() {
  const hasBankConsent = useHasBankConsent()
  const read = joinReads({ credentials: useListPaymentCredentials(), catalogue: usePaymentCredentialActions() })
  return (
    <RefreshablePage refetch={read.refetch}>
      <ReadContent
        read={mapRead(read, ({ credentials, catalogue }) => groupCredentials(credentials, catalogue, hasBankConsent))}
        loader={<ActivityIndicator />}
      >
        {groups =>
          groups.map(({ type, credentials, waysToAdd }) => (
            <View key={type} style={styles.group}>
              <Typography.Display5 role="heading">{capitalize(getCredentialTypeName(type))}</Typography.Display5>
              {credentials.map(credential => (
                <PaymentCredentialCard key={credential.id} paymentCredential={credential} />
              ))}
              {waysToAdd.length > 0 && <AddPaymentCredentialButton type={type} ways={waysToAdd} />}
            </View>
          ))
        }
      </ReadContent>
    </RefreshablePage>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  group: { gap: gridSize(2), marginBottom: gridSize() },
}))
