import { useEffect, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { DISMISSED_SYSTEM_MESSAGE } from '@/base/constants'
import { useAppStorage } from '@/base/storage/useAppStorage'
import { isSystemMessage } from '@/core/contentful/guards'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Text } from '@/design-system/atoms/Text'
import { Typography } from '@/design-system/atoms/Typography'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'
import { IconSource } from '@/design-system/icons'
import type { StatusVariant } from '@/design-system/StatusVariant'
import { useTranslation } from '@/i18n/useTranslation'
import { RichText } from './RichText'

const icons: Record<StatusVariant, IconSource> = {
  info: IconSource.Info,
  success: IconSource.Success,
  warning: IconSource.Warning,
  error: IconSource.Error,
}
const isKind = (value: unknown): value is StatusVariant => typeof value === 'string' && Object.hasOwn(icons, value)

/** The operator's message to everybody; a player who closes it sees the next one only. */
export function SystemMessage({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation()
  const { color, onState } = useUnistyles().theme
  const insets = useSafeAreaInsets()
  const [isOpen, setIsOpen] = useState(false)
  const { data: configuration, isFetched } = useConfiguration()
  const [dismissedId, setDismissedId, removeDismissedId] = useAppStorage<string>(DISMISSED_SYSTEM_MESSAGE)

  const message = isSystemMessage(configuration?.systemMessage) ? configuration.systemMessage : undefined
  // Until the configuration has been read, nobody knows whether the closed message is outdated, so it stays closed.
  const isOutdated = !!configuration && isFetched && !!dismissedId && dismissedId !== message?.sys.id
  useEffect(() => {
    if (isOutdated) removeDismissedId()
    // oxlint-disable-next-line react/exhaustive-deps -- `removeDismissedId` is a new function in every render
  }, [isOutdated])

  const isDismissed = message?.sys.id === dismissedId
  useAnnouncement(!isDismissed && message?.title)
  if (!message || isDismissed) return null

  const kind = isKind(message.messageType) ? message.messageType : undefined
  const backgroundColor = kind && color.surface[`${kind}-primary`]
  const contentColor = kind && onState[kind]
  const textStyle = contentColor && { color: contentColor }
  return (
    <View role="status" style={[styles.banner(insets.left, insets.right), { backgroundColor }, style]}>
      {kind && <IconSvg source={icons[kind]} color={contentColor} />}
      <View style={styles.content}>
        <View style={styles.line}>
          {!!message.title && <Typography.Subtitle1 style={textStyle}>{message.title}</Typography.Subtitle1>}
          <Pressable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.toggle}>
            <Text.Button numberOfLines={1} style={[styles.toggleLabel, textStyle]}>
              {t(isOpen ? 'common.showLess' : 'common.showMore')}
            </Text.Button>
            <IconSvg source={isOpen ? IconSource.CaretUp : IconSource.CaretDown} size={16} color={contentColor} />
          </Pressable>
        </View>
        {isOpen && message.description && <RichText document={message.description.json} nodeStyle={textStyle} />}
        {message.dismissable && (
          <IconButton
            testID="SystemMessageCloseButton"
            source={IconSource.Close}
            color={contentColor}
            accessibilityLabel={t('common.controls.close')}
            onPress={() => setDismissedId(message.sys.id)}
            style={styles.close}
          />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  banner: (left: number, right: number) => ({
    flexDirection: 'row',
    gap: gridSize(1.5),
    paddingVertical: gridSize(2),
    paddingLeft: gridSize(2) + left,
    paddingRight: gridSize(2) + right,
  }),
  content: { flex: 1, gap: gridSize() },
  // Title and toggle share a line where there is room: the message must not push the games out of view.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: gridSize(2),
    marginRight: gridSize(5),
  },
  // High enough for a finger. The negative margins keep this extra height from making the line taller.
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridSize(0.5),
    height: gridSize(5.5),
    marginVertical: -gridSize(1.5),
  },
  toggleLabel: { textTransform: 'none' },
  close: { position: 'absolute', top: -gridSize(1.5), right: -gridSize(1.5) },
}))
