import { StackActions, useNavigation } from '@react-navigation/native'

/** Back to the ways to verify, through all that the scanner has opened. */
export function useLeaveScanner() {
  const navigation = useNavigation()
  return () => navigation.dispatch(StackActions.popTo('IdentityVerification'))
}
