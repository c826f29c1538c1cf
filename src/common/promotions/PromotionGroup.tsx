import { Children, type ReactNode } from 'react'
import { Card } from '@/design-system/components/Card'
import { Grid } from '@/design-system/components/Grid'

/** Promotions that stand alike, as cards under one title; nothing without any. */
export function PromotionGroup({ title, children }: { title: string; children?: ReactNode }) {
  if (!Children.toArray(children).length) return null
  return (
    <Card enableGutters>
      <Card.Title role="heading">{title}</Card.Title>
      <Grid minItemWidth={240}>{children}</Grid>
    </Card>
  )
}
