import { useUnistyles } from 'react-native-unistyles'
import { config } from '@/brands/config'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'

/** The brand's footer page as it looks inside the app. */
export function usePrivateFooterUrl() {
  const { appLanguage } = useAppLanguage()
  const { appearance } = useUnistyles().theme
  return `https://${config.HOSTNAME}/${appLanguage.toLowerCase()}/private-footer?source=mobile-app&theme=${appearance}`
}
