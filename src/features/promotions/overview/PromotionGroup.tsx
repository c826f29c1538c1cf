import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import { Grid } from '@/design-system/components/Grid'

export const GAP = 16
export const MIN_CARD_WIDTH = 240
/** More than the corners and the shadow of a card take. */
const EDGE = 32

type PromotionGroupProps = {
  title: string
  width: number
  /** A long group is cut into rows, which look like one card. */
  isFirst: boolean
  isLast: boolean
  children: ReactNode
}

/** Promotions of one status, as cards under one title. */
export const PromotionGroup = ({ title, width, isFirst, isLast, children }: PromotionGroupProps) => (
  <View>
    <View style={[styles.window(width), !isFirst && styles.openTop, !isLast && styles.openBottom]}>
      <Card
        enableGutters
        style={[styles.card, !isFirst && styles.upwards, !isLast && styles.downwards]}
        contentContainerStyle={[!isFirst && styles.belowEdge, !isLast && styles.aboveEdge]}
      >
        {isFirst && <Card.Title role="heading">{title}</Card.Title>}
        <Grid minItemWidth={MIN_CARD_WIDTH}>{children}</Grid>
      </Card>
    </View>
    {!isFirst && <View style={styles.seam} />}
  </View>
)

const styles = StyleSheet.create(({ color }) => ({
  // Leaves room for the shadow, and cuts off the edges where the group goes on.
  window: (width: number) => ({
    flexGrow: 1,
    width: width + 2 * GAP,
    overflow: 'hidden',
    margin: -GAP,
    marginBottom: 0,
    padding: GAP,
  }),
  openTop: { marginTop: 0, paddingTop: 0 },
  openBottom: { paddingBottom: 0 },
  card: { flexGrow: 1 },
  upwards: { marginTop: -EDGE },
  downwards: { marginBottom: -EDGE },
  belowEdge: { paddingTop: EDGE + GAP / 2 },
  aboveEdge: { paddingBottom: EDGE + GAP / 2 },
  // Without it a line would show between the parts. If they overlapped, so would their shadows.
  seam: { position: 'absolute', top: -1, height: 2, width: '100%', backgroundColor: color.surface['main-primary'] },
}))
