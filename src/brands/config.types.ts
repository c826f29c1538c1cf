import type settings from '../../.generated/settings'
import type names from './names.json'

export type TenantName = keyof typeof names

/** The settings of the build by name; .env.example tells what each is for. An empty one is switched off. */
export type Config = Readonly<
  Omit<typeof settings, 'TENANT_NAME' | 'BUILD_MODE'> & { TENANT_NAME: TenantName; BUILD_MODE: 'debug' | 'release' }
>
