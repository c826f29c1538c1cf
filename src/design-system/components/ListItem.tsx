import type { ReactNode } from 'react'
import { type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Badge } from '@/design-system/atoms/Badge'
import { IconSvg, type IconSvgProps } from '@/design-system/atoms/IconSvg'
import { Image, type ImageProps } from '@/design-system/atoms/Image'
import { Pressable, type PressableProps } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'

type ListItemProps = PressableProps & { disableGutters?: boolean }

/** A row of a menu or a detail page, built from the parts below it. */
export function ListItem({ disableGutters = false, style, ...rest }: ListItemProps) {
  const rowStyle = [styles.row, !disableGutters && styles.gutters, style]
  // A row without an action is a plain view, so that it can contain buttons of its own.
  if (!rest.onPress && !rest.role) return <View {...(rest as ViewProps)} style={rowStyle} />
  return <Pressable {...rest} style={rowStyle} />
}

type ContentProps = {
  title?: string
  titleStyle?: StyleProp<TextStyle>
  badge?: string
  caption?: string
  captionStyle?: StyleProp<TextStyle>
  numberOfLinesCaption?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

function Content({
  title,
  titleStyle,
  badge,
  caption,
  captionStyle,
  numberOfLinesCaption = 2,
  style,
  children,
}: ContentProps) {
  return (
    <View style={[styles.content, style]}>
      <View style={styles.titleLine}>
        {!!title && (
          <Typography.Display6 style={[styles.title, !badge && styles.fullTitle, titleStyle]}>
            {title}
          </Typography.Display6>
        )}
        {!!badge && <Badge label={badge} containerStyle={styles.badge} />}
      </View>
      {!!caption && (
        <Typography.Subtitle2 numberOfLines={numberOfLinesCaption} style={captionStyle}>
          {caption}
        </Typography.Subtitle2>
      )}
      {children}
    </View>
  )
}

const Icon = (props: IconSvgProps) => (
  <View style={styles.part}>
    <IconSvg {...props} />
  </View>
)

const Chevron = ({ source = IconSource.CaretRight, size = 16, ...rest }: Partial<IconSvgProps>) => (
  <IconSvg {...rest} source={source} size={size} />
)

type PictureProps = Omit<ImageProps, 'width' | 'height'> & { size?: number }

const Picture = ({ size = 40, style, ...rest }: PictureProps) => (
  <Image resizeMode="contain" {...rest} width={size} height={size} style={[styles.part, style]} />
)

ListItem.Content = Content
ListItem.Chevron = Chevron
ListItem.IconSvg = Icon
ListItem.Image = Picture

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: gridSize(1.5),
    paddingVertical: gridSize(1.5),
    // A row reaches the edges of its card, which clips what lies outside.
    _web: { '_focus-visible': { outlineOffset: -2 } },
  },
  gutters: { paddingHorizontal: gridSize(2) },
  part: { alignSelf: 'center' },
  content: { flex: 1 },
  titleLine: { flexDirection: 'row' },
  title: { flexShrink: 1, overflow: 'hidden' },
  fullTitle: { flexGrow: 1 },
  badge: { alignSelf: 'center', width: 'auto', minWidth: gridSize(2), marginLeft: gridSize(), paddingHorizontal: 2 },
}))
