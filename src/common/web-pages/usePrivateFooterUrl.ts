import { useUnistyles } from 'react-native-unistyles'
import { useAppLanguage } from '@/core/base/language/useAppLanguage'
import { config } from '@/platform/config'

/** The brand's footer page as it looks inside the app. */
export function usePrivateFooterUrl() {
  const { appLanguage } = useAppLanguage()
  const { appearance } = useUnistyles().theme
  return `https://${config.HOSTNAME}/${appLanguage.toLowerCase()}/private-footer?source=mobile-app&theme=${appearance}`
}
