import { brands } from './brands'
import { config } from './config'

/** The brand that this build is for. */
export const brand = brands[config.TENANT_NAME]
