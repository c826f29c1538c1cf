import type { ComponentProps } from 'react'
import { MenuRow } from '@/common/layout/MenuRow'

/** A row that leads to another screen. */
export const LinkRow = (props: ComponentProps<typeof MenuRow>) => <MenuRow role="link" {...props} />
