import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Button, BUTTON_HEIGHT_GRIDSIZE } from '@/design-system/atoms/Button'
import { Progress } from '@/design-system/atoms/Progress'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'

type LimitCardProps = {
  title: string
  /** The limit in words; nothing where the player has set none. */
  value?: string
  notSet: string
  /** What is left of a limit that is set, in words. */
  left: string
  /** How much of it is used, from 0 to 1. */
  fill: number
  action?: { title: string; onPress: () => void; loading?: boolean } | false
  children?: ReactNode
}

/** A limit of any kind: what it is and how much of it is used, then what happens to it and the way to another one. */
export const LimitCard = ({ title, value, notSet, left, fill, action, children }: LimitCardProps) => (
  <Card enableGutters contentContainerStyle={styles.content}>
    <Typography.Subtitle1 role="heading" style={styles.bold}>
      {title}
    </Typography.Subtitle1>
    <View style={styles.row}>
      {value ? (
        <Typography.Display3 style={styles.bold}>{value}</Typography.Display3>
      ) : (
        <Typography.Display6 type="secondary">{notSet}</Typography.Display6>
      )}
      {action && <Button type="secondary" {...action} />}
    </View>
    {!!value && <Progress aria-label={title} progress={fill} />}
    {!!value && !!left && <Typography.Display6>{left}</Typography.Display6>}
    {children}
  </Card>
)

/** Has the shape of a limit that is still to be read: nobody must take it for one that is not set. */
export const LimitCardContentLoader = () => (
  <Card enableGutters contentContainerStyle={styles.content} testID="limit-loader">
    <View style={[styles.placeholder, styles.title]} />
    <View style={[styles.placeholder, styles.value]} />
    <View style={[styles.placeholder, styles.bar]} />
  </Card>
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
  placeholder: { borderRadius: radius.sm, backgroundColor: placeholder },
  title: { width: '30%', height: gridSize(2.5) },
  value: { width: '45%', height: gridSize(BUTTON_HEIGHT_GRIDSIZE) },
  bar: { height: gridSize(), borderRadius: radius.full },
}))
