import { config } from '@/platform/config'

/** The brand without the country of its licence. */
const tenantName = config.TENANT_NAME.replace(/(NL|BE|ES)$/, '')

/** The brand's name as texts mention it. */
export const useTenantName = () => tenantName
