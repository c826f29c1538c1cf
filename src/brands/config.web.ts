import settings from '../../.generated/settings'
import type { Config } from './config.types'

declare global {
  interface Window {
    /** Written into the page by the server that serves it, so that one export runs as every tenant. */
    buildSettings?: Partial<Config>
  }
}

export const config = { ...settings, ...window.buildSettings } as Config
