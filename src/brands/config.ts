import settings from '../../.generated/settings'
import type { Config } from './config.types'

export const config = settings as Config
