import { useNavigation } from '@react-navigation/native'
import type { ColorValue } from 'react-native'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { goBackOrHome } from './goBackOrHome'

export function AndroidHeaderBackButton({ tintColor }: { tintColor?: ColorValue }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <IconButton
      source={IconSource.ArrowLeft}
      color={tintColor}
      accessibilityLabel={t('common.goBackButton')}
      onPress={() => goBackOrHome(navigation)}
    />
  )
}
