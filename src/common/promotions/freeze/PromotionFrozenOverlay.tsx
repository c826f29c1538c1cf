import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { Link } from '@/design-system/components/Link'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { usePromotionFrozenDescription } from './usePromotionFrozenDescription'

export type PromotionFrozenOverlayProps = {
  /** For small pictures. */
  compact?: boolean
  title?: string
}

/** Covers the picture of a frozen promotion; what lies below can still be pressed. */
export function PromotionFrozenOverlay({ compact = false, title }: PromotionFrozenOverlayProps) {
  const { t } = useTranslation()
  const { color, spacing } = useUnistyles().theme
  const navigation = useNavigation()
  const reason = usePromotionFrozenDescription()

  const openDetails = () =>
    navigation.navigate('AlertFormSheet', {
      title: t('common.promotionFrozen.title'),
      description: t('common.promotionFrozen.details', { reason }),
      cancelButtonText: t('common.promotionFrozen.closeButton'),
    })

  return (
    <View pointerEvents="box-none" style={styles.layer}>
      <View style={styles.backdrop} />
      <View style={[styles.box, compact ? styles.compactBox : styles.wideBox]}>
        <IconSvg source={IconSource.Snowflake} color={color.text.primary} size={spacing.gridSize(compact ? 2.5 : 4)} />
        <Typography.Subtitle1 numberOfLines={1}>{title ?? t('common.promotionFrozen.title')}</Typography.Subtitle1>
        <Link typeStyle={compact ? 'subtitle2' : 'subtitle1'} onPress={openDetails}>
          {t('common.promotionFrozen.seeDetails')}
        </Link>
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: color.surface.overlay, pointerEvents: 'none' },
  box: {
    alignItems: 'center',
    gap: gridSize(0.5),
    paddingHorizontal: gridSize(2),
    paddingVertical: gridSize(1.5),
    borderRadius: radius.brand,
    backgroundColor: color.surface['main-primary'],
  },
  compactBox: { alignSelf: 'stretch', marginHorizontal: gridSize() },
  wideBox: { width: '80%' },
}))
