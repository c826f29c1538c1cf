import { config } from '@/platform/config'

/** Its cards stand out from the dark ground by a border and a glow, and their badges sit on the edge. */
export const isPellizo = config.TENANT_NAME === 'Pellizo'
