import { config } from '@/brands/config'
import { tenantThemes } from './tenantThemes'

/** Whether this tenant has a light and a dark look to choose from. */
export const hasThemeSwitching = () => tenantThemes[config.TENANT_NAME].dark !== tenantThemes[config.TENANT_NAME].light
