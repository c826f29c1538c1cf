import { useNetInfo } from '@react-native-community/netinfo'

/**
 * Whether the device reaches the internet; `null` while it doesn't know. Behind some VPNs Android always says no. There it
 * counts as yes, since the screen about the lost connection would otherwise cover the app for good.
 */
export function useIsInternetReachable() {
  const { type, isInternetReachable } = useNetInfo()
  return type === 'vpn' || isInternetReachable
}
