import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Header } from '@/design-system/atoms/Header'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

type FormSheetHeaderProps = { title?: string; headerRight?: () => ReactNode; style?: StyleProp<ViewStyle> }

/** The bar of a form sheet that was opened from another one, with the way back. */
export function FormSheetHeader({ title, headerRight, style }: FormSheetHeaderProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <Header presentation="formSheet" style={[!!headerRight && styles.withRight, style]}>
      <IconButton
        source={IconSource.ArrowLeft}
        accessibilityLabel={t('common.goBackButton')}
        onPress={() => navigation.goBack()}
        style={styles.back}
      />
      <Typography.Subtitle1 role="heading" numberOfLines={2} style={styles.title}>
        {title}
      </Typography.Subtitle1>
      {headerRight?.()}
    </Header>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  withRight: { paddingRight: gridSize(2) },
  back: { marginLeft: gridSize() },
  title: { flex: 1, marginLeft: gridSize(), marginRight: gridSize(2) },
}))
