import { config } from '@/brands/config'
import names from '@/brands/names.json'

/** The brand's name as texts mention it. */
export const useTenantName = () => names[config.TENANT_NAME]
