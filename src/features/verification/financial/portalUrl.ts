import { config } from '@/brands/config'

/** The tax authority's personal portal; without it the step that names it is left out. */
export const portalUrl = config.TAX_AUTHORITY_PORTAL_URL
