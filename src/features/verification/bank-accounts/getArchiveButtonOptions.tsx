import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSource } from '@/design-system/icons'
import { translate } from '@/i18n/useTranslation'

/** Puts a bin into the header of an account. */
export function getArchiveButtonOptions(archive: () => void): NativeStackNavigationOptions {
  const label = translate('profile.verifications.bankAccount.archiveBankAccountButton')
  return {
    headerRight: () => <IconButton source={IconSource.Trash} accessibilityLabel={label} onPress={archive} />,
    unstable_headerRightItems: () => [
      { type: 'button', label, icon: { type: 'sfSymbol', name: 'trash' }, onPress: archive },
    ],
  }
}
