import { config } from '@/platform/config'
import { brands } from './brands'

/** The brand that this build is for. */
export const brand = brands[config.TENANT_NAME]
