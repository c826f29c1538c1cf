import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { Button } from '@/design-system/atoms/Button'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { getStatusIcon } from '@/design-system/getStatusIcon'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { getToastColors } from './getToastColors'
import { ToastProgressBar } from './ToastProgressBar'
import type { ToastItem, ToastType } from './useToasts'

export type ToastContentProps = Pick<ToastItem, 'title' | 'description' | 'action' | 'thumbnail'> & {
  type: Exclude<ToastType, 'image'>
  duration: number
  hide: () => void
}

export function ToastContent({ type, title, description, duration, action, thumbnail, hide }: ToastContentProps) {
  const { t } = useTranslation()
  const { theme } = useUnistyles()
  const colors = getToastColors(theme, type)
  const descriptionStyle = [{ color: colors.description }, type === 'blurred' && styles.faded]

  function runAction() {
    action?.onPress()
    hide()
  }

  return (
    <>
      <View style={[styles.row, !!thumbnail && styles.centred]}>
        {thumbnail ? (
          <Image
            source={{ uri: thumbnail.url }}
            thumbHash={thumbnail.thumbHash}
            width={56}
            height={56}
            style={styles.thumbnail}
          />
        ) : (
          <IconSvg source={getStatusIcon(type) ?? IconSource.Bell} color={colors.icon} />
        )}
        <View style={styles.texts}>
          {title ? (
            <View style={styles.titleBlock}>
              <Typography.Subtitle1 style={[styles.title, { color: colors.title }]}>{title}</Typography.Subtitle1>
              {!!description && <Typography.Subtitle2 style={descriptionStyle}>{description}</Typography.Subtitle2>}
            </View>
          ) : (
            !!description && <Typography.Subtitle1 style={descriptionStyle}>{description}</Typography.Subtitle1>
          )}
          {action && (
            <Button mini title={action.label} color={type === 'blurred' ? undefined : type} onPress={runAction} />
          )}
        </View>
        <IconButton
          source={IconSource.Close}
          color={colors.icon}
          accessibilityLabel={t('common.controls.close')}
          hitSlop={10}
          onPress={hide}
          style={styles.close}
        />
      </View>
      <ToastProgressBar type={type} duration={duration} contentKey={title || description} />
    </>
  )
}

const styles = StyleSheet.create(({ opacity, radius, spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: gridSize(2), padding: gridSize(2) },
  centred: { alignItems: 'center' },
  thumbnail: { borderRadius: radius.brand },
  texts: { flex: 1, alignItems: 'flex-start', gap: gridSize() },
  titleBlock: { gap: gridSize(0.5) },
  title: { fontWeight: 'bold' },
  faded: { opacity: opacity.default / 100 },
  close: { alignSelf: 'flex-start', padding: 0 },
}))
