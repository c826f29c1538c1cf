import type { ReactNode } from 'react'
import type { IconSource } from '@/design-system/icons'
import { PromotionDetailsSheet } from './PromotionDetailsSheet'

export type PromotionDetail = {
  icon: IconSource
  label: string
  /** A text, or an element in its place. Without one the row is left out. */
  value: ReactNode
  /** Explains the label. */
  onPress?: () => void
}

/** A titled part of a details sheet; nothing when none of its rows has a value. */
export function PromotionDetails({ title, rows }: { title: string; rows: readonly PromotionDetail[] }) {
  const shown = rows.filter(({ value }) => value)
  if (!shown.length) return null
  return (
    <PromotionDetailsSheet.Section title={title}>
      {shown.map(({ value, ...row }) => (
        <PromotionDetailsSheet.InfoRow key={row.label} {...row} value={typeof value === 'string' ? value : undefined}>
          {typeof value !== 'string' && value}
        </PromotionDetailsSheet.InfoRow>
      ))}
    </PromotionDetailsSheet.Section>
  )
}
