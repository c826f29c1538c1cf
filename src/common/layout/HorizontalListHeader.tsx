import { memo } from 'react'
import { Platform, type StyleProp, type TextStyle, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { AssetFragment } from '@/core/contentful/documents/shared'
import { Image } from '@/design-system/atoms/Image'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { useSideMargins } from '@/design-system/hooks/useSideMargins'
import { useTranslation } from '@/i18n/useTranslation'
import { FontStylesV2 } from '@/theme'

type HorizontalListHeaderProps = {
  header: string
  icon?: AssetFragment | null
  onPress: () => void
  headerStyle?: StyleProp<TextStyle>
  buttonStyle?: StyleProp<TextStyle>
}

const ICON_HEIGHT = FontStylesV2.Display5.lineHeight
const sides = { left: 8, right: 8 }
const pressArea = { role: 'button', hitSlop: 8, android_ripple: { borderless: true } } as const
/** Screen readers go from heading to heading. A phone presses one like any control; in a browser it holds a button. */
const [headingRole, titleRole] =
  Platform.OS === 'web' ? (['heading', 'button'] as const) : ([undefined, 'heading'] as const)

/** The title above a row of cards; both it and the link open all there is. */
export const HorizontalListHeader = memo(function HorizontalListHeader({
  header,
  icon,
  onPress,
  headerStyle,
  buttonStyle,
}: HorizontalListHeaderProps) {
  const { t } = useTranslation()
  const sideMargins = useSideMargins()
  const { url, width, height } = icon ?? {}

  return (
    <View style={[styles.row, sideMargins]}>
      <View role={headingRole} style={styles.heading}>
        <Pressable {...pressArea} role={titleRole} onPress={onPress} style={styles.title}>
          {!!(url && width && height) && (
            <Image source={{ uri: url }} width={(width / height) * ICON_HEIGHT} height={ICON_HEIGHT} />
          )}
          <Typography.Display5 numberOfLines={1} style={[styles.header, headerStyle]}>
            {header}
          </Typography.Display5>
        </Pressable>
      </View>
      <Pressable
        {...pressArea}
        hitSlop={sides}
        accessibilityLabel={t('games.viewAllAccessibilityLabel', { header })}
        onPress={onPress}
        style={styles.area}
      >
        <Typography.Subtitle2 numberOfLines={1} style={[styles.link, buttonStyle]}>
          {t('games.viewAllText')}
        </Typography.Subtitle2>
      </Pressable>
    </View>
  )
})

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: gridSize(2),
    marginTop: gridSize(),
  },
  heading: { flexShrink: 1 },
  title: { flexDirection: 'row', gap: gridSize() },
  header: { flexShrink: 1 },
  // High enough for a finger. Most of the extra height lies above the title, away from the cards.
  area: { marginTop: -gridSize(2.5), marginBottom: -gridSize(), paddingTop: gridSize(2.5), paddingBottom: gridSize() },
  link: { fontWeight: 'bold', color: color.text.action['active-default'] },
}))
