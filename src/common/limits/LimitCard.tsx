import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Button, BUTTON_HEIGHT_GRIDSIZE } from '@/design-system/atoms/Button'
import { Progress } from '@/design-system/atoms/Progress'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { BORDER_WIDTH, INPUT_FONT_STYLE, INPUT_PADDING_GRIDSIZE } from '@/design-system/hooks/useInputStyle'
import { FontStylesV2 } from '@/theme'

type LimitCardProps = {
  title: string
  /** The limit in words; nothing where the player has set none. */
  value?: string
  notSet: string
  /** What is left of a limit that is set, in words. */
  left: string
  /** How much of it is used, from 0 to 1; without it there is no bar. */
  fill?: number
  action?: { title: string; onPress: () => void; loading?: boolean } | false
  children?: ReactNode
}

/** A limit of any kind: what it is and how much of it is used, then what happens to it and the way to another one. */
export const LimitCard = ({ title, value, notSet, left, fill, action, children }: LimitCardProps) => (
  <Card enableGutters contentContainerStyle={styles.content}>
    <Typography.Subtitle1 role="heading" style={styles.bold}>
      {title}
    </Typography.Subtitle1>
    <View style={styles.figures}>
      <View style={styles.row}>
        {value ? (
          <Typography.Display3 style={styles.bold}>{value}</Typography.Display3>
        ) : (
          <Typography.Display6 type="secondary">{notSet}</Typography.Display6>
        )}
        {action && <Button type="secondary" {...action} />}
      </View>
      {fill !== undefined && <Progress aria-label={title} progress={fill} />}
      {!!value && !!left && <Typography.Display6>{left}</Typography.Display6>}
    </View>
    {children}
  </Card>
)

type LimitCardsContentLoaderProps = {
  count?: number
  /** Whether a button below the cards leads to one form for all, so that they have none. */
  areChangedTogether?: boolean
}

/**
 * Has the room of limits that are still to be read, so that nothing below moves when they arrive. Nobody must take them for
 * limits that are not set.
 */
export const LimitCardsContentLoader = ({ count = 1, areChangedTogether = false }: LimitCardsContentLoaderProps) => (
  <>
    {Array.from({ length: count }, (_, index) => (
      <Card key={index} enableGutters contentContainerStyle={styles.content} testID="limit-loader">
        <View style={[styles.placeholder, styles.title]} />
        <View style={styles.figures}>
          <View style={[styles.placeholder, styles.value]} />
          <View style={[styles.placeholder, styles.bar]} />
        </View>
        {!areChangedTogether && (
          <View style={styles.form}>
            <View style={[styles.placeholder, styles.input]} />
            <View style={[styles.placeholder, styles.button]} />
          </View>
        )}
      </Card>
    ))}
    {areChangedTogether && <View style={[styles.placeholder, styles.button]} />}
  </>
)

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  content: { gap: gridSize() },
  bold: { fontWeight: 'bold' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: gridSize(2),
    rowGap: gridSize(0.5),
    minHeight: gridSize(BUTTON_HEIGHT_GRIDSIZE),
  },
  // Of a limit that is not set nothing can be left, but it takes the same room.
  figures: { gap: gridSize(), minHeight: gridSize(BUTTON_HEIGHT_GRIDSIZE + 3) + FontStylesV2.Display6.lineHeight },
  placeholder: { borderRadius: radius.sm, backgroundColor: placeholder },
  title: { width: '30%', height: FontStylesV2.Subtitle1.lineHeight },
  value: { width: '45%', height: gridSize(BUTTON_HEIGHT_GRIDSIZE) },
  bar: { height: gridSize(), borderRadius: radius.full },
  form: { gap: gridSize(2), marginTop: gridSize(3) + FontStylesV2.Subtitle1.lineHeight },
  input: {
    height: 2 * (gridSize(INPUT_PADDING_GRIDSIZE) + BORDER_WIDTH) + INPUT_FONT_STYLE.lineHeight,
    borderRadius: radius.brand,
  },
  button: { height: gridSize(BUTTON_HEIGHT_GRIDSIZE), borderRadius: radius.button },
}))
