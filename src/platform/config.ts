import settings from '../../.generated/settings.json'
import type { Config } from './config.types'

export const config = settings as Config
