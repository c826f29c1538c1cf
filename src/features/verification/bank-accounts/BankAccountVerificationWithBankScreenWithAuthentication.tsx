import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ReadContent } from '@/common/reads/ReadContent'
import { WebView } from '@/common/web-pages/WebView'
import { isHttpsLink } from '@/core/links/addresses'
import { navigationRef } from '@/core/links/navigationRef'
import { mapRead } from '@/core/reading/mapRead'
import { hasRouteOf } from '@/core/screens/routeNames'
import { useIsBelow } from '@/core/screens/useIsBelow'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useAuthStore } from '@/login/useAuthStore'
import { SafeAreaView } from '@/platform/SafeAreaView'
import { useGetBankAccountsConsentLink } from '@/store/api/bank-accounts'
import { beginOutsideCheck, endOutsideCheck } from '../outsideChecks'
import { useDropBeneath } from '../useDropBeneath'

export const BankAccountVerificationWithBankScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <BankAccountVerificationWithBankScreen />
  </UserAuthenticationWrapper>
)

const OUTCOME = ['BankAccountVerificationWithBankStatus']
const isLoggedIn = () => useAuthStore.getState().auth.isLoggedIn

/** A link serves one visit. */
const oneVisit = { gcTime: 0, staleTime: Infinity }

function BankAccountVerificationWithBankScreen() {
  const { close } = useOwnScreen()
  const read = useGetBankAccountsConsentLink({ query: oneVisit })
  return (
    <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.screen}>
      <ReadContent
        read={mapRead(read, ({ link }) => (isHttpsLink(link) ? link : null))}
        loader={<ActivityIndicator />}
        failure={{ goBack: () => void close() }}
      >
        {link => <ConsentPage link={link} />}
      </ReadContent>
    </SafeAreaView>
  )
}

/** The bank's page ends at an address of the brand, which opens the outcome above this screen. */
function ConsentPage({ link }: { link: string }) {
  const { close } = useOwnScreen()
  const dropChoice = useDropBeneath('AddBankAccountOptions', 'PaymentCredentialActions')
  useEffect(() => {
    beginOutsideCheck('bankConsent')
    return () => {
      // The outcome opens as this page closes. A login may also end while the player is in the bank's own app.
      const goesOn = hasRouteOf(navigationRef.getRootState()?.routes ?? [], OUTCOME) || !isLoggedIn()
      if (!goesOn) endOutsideCheck('bankConsent')
    }
  }, [])

  function leave() {
    dropChoice()
    close()
  }
  // Who comes back from the bank's own app does so by a link, of which this page knows nothing.
  const hasReturned = useIsBelow(OUTCOME)
  const makeWay = useEffectEvent(leave)
  useEffect(() => {
    if (hasReturned) makeWay()
  }, [hasReturned])

  return (
    <View style={styles.page}>
      <WebView testID="bank-consent" source={{ uri: link }} canOpenApps onExit={leave} />
    </View>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  screen: { flex: 1, backgroundColor: color.surface.root },
  page: { flex: 1 },
}))
