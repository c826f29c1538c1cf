import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSource } from '@/design-system/icons'
import { translate } from '@/i18n/useTranslation'

/** For the first screen of a section. */
export const LARGE_TITLE_OPTIONS: Readonly<NativeStackNavigationOptions> = {
  headerLargeTitleEnabled: true,
  headerLargeTitleShadowVisible: false,
}

/** For outside pages, such as games: they go on under other screens, and the app must still follow and end them. */
export const OUTSIDE_PAGE_OPTIONS: Readonly<NativeStackNavigationOptions> = { freezeOnBlur: false }

/** A modal draws its own way out, where it has one. */
export const MODAL_SCREEN_OPTIONS: Readonly<NativeStackNavigationOptions> = {
  presentation: 'modal',
  orientation: 'portrait',
  headerShown: false,
}

/** For a screen that comes up over the others: a cross takes the place of the arrow. */
export function getModalScreenOptions({
  navigation,
}: {
  navigation: { goBack: () => void }
}): NativeStackNavigationOptions {
  const label = translate('common.goBackButton')
  const close = () => navigation.goBack()
  return {
    presentation: 'modal',
    headerLeft: ({ tintColor }) => (
      <IconButton source={IconSource.Close} color={tintColor} accessibilityLabel={label} onPress={close} />
    ),
    unstable_headerRightItems: () => [],
    unstable_headerLeftItems: () => [
      { type: 'button', label, icon: { type: 'sfSymbol', name: 'xmark' }, onPress: close },
    ],
  }
}
