import { IconSource } from './icons'
import type { StatusVariant } from './StatusVariant'

const statusIcons: Record<StatusVariant, IconSource> = {
  info: IconSource.InfoFilled,
  success: IconSource.CheckCircle,
  warning: IconSource.WarningFilled,
  error: IconSource.ErrorFilled,
}

/** The icon of a state, in notes and toasts alike; other kinds of toast have none. */
export const getStatusIcon = (variant: string): IconSource | undefined =>
  Object.hasOwn(statusIcons, variant) ? statusIcons[variant as StatusVariant] : undefined
