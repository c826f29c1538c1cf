import { Children, type ReactNode } from 'react'
import { Card } from '@/design-system/components/Card'
import { Grid } from '@/design-system/components/Grid'
import { useGridDimensions } from '@/design-system/hooks/useGridDimensions'

const GAP = 16

/** Promotions of one status, as cards under one title; nothing without any. On a tablet, few cards make it narrower. */
export function PromotionGroup({ title, children }: { title: string; children?: ReactNode }) {
  const { numColumns, itemWidth } = useGridDimensions({ gap: GAP, maxCardWidth: 432, minNumColumns: 1 })
  const count = Math.min(Children.toArray(children).length, numColumns)
  if (!count) return null
  return (
    <Card enableGutters style={{ width: count * (itemWidth + GAP) - GAP, maxWidth: '100%' }}>
      <Card.Title role="heading">{title}</Card.Title>
      <Grid minItemWidth={240}>{children}</Grid>
    </Card>
  )
}
