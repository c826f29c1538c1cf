import { useUnistyles } from 'react-native-unistyles'
import type { LastDepositInfo } from '@/store/records/deposits'

/** The picture of a deposit method that suits the theme; many have only one. */
export function useMethodLogo(record?: Pick<LastDepositInfo, 'logoColorLight' | 'logoColorDark'>) {
  const { appearance } = useUnistyles().theme
  const logo = appearance === 'dark' ? record?.logoColorDark : record?.logoColorLight
  return logo?.imageSourcePath ? { source: { uri: logo.imageSourcePath }, thumbHash: logo.thumbHash } : undefined
}
