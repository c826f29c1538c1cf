import { config } from '@/platform/config'
import type { TenantName } from '@/platform/config.types'

const tenants: TenantName[] = ['VelmoraBE', 'VelmoraNL', 'Zorevirerora', 'Riridovaduv', 'DravenaES']

/** Whether the tab bar has a button for the side menu. */
export const HAS_NAVIGATION_SHEET = tenants.includes(config.TENANT_NAME)
