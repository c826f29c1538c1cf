import { memo } from 'react'
import type { PressableProps } from '@/design-system/atoms/Pressable'
import type { WinEntry } from '@/store/operations/general'
import { WinCardContent } from './WinCardContent'
import { WinCardContentLoader } from './WinCardContentLoader'

type WinCardProps = Pick<PressableProps, 'style' | 'tabIndex'> & { win?: WinEntry; variant?: string | null }

/** A win of another player, or the place of one that is on its way. */
export const WinCard = memo(function WinCard({ win, variant, style, tabIndex }: WinCardProps) {
  if (!win) return <WinCardContentLoader variant={variant} style={style} />
  return <WinCardContent win={win} variant={variant} style={style} tabIndex={tabIndex} />
})
