import names from '@/brands/names.json'
import { config } from '@/platform/config'

/** The brand's name as texts mention it. */
export const useTenantName = () => names[config.TENANT_NAME]
