import { useUnistyles } from 'react-native-unistyles'
import type { MediaReference } from '@/store/records/common'

export type MethodLogos = { logoColorLight?: MediaReference; logoColorDark?: MediaReference }

/** The picture of a payment method that suits the theme; many have only one. */
export function useMethodLogo(method?: MethodLogos) {
  const { appearance } = useUnistyles().theme
  const logo = appearance === 'dark' ? method?.logoColorDark : method?.logoColorLight
  return logo?.imageSourcePath ? { source: { uri: logo.imageSourcePath }, thumbHash: logo.thumbHash } : undefined
}
