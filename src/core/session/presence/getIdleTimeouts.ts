import type { ERegulator } from '@/base/enums'
import { getLicenceRules } from '@/core/settings/licenceRules'

const toTimeout = (setting: string) => Math.max(0, Number.parseInt(setting, 10) || 0)

type Settings = { KEEP_ALIVE_IDLE_TIMEOUT: string; KEEP_ALIVE_AUTO_LOGOUT_TIMEOUT: string }

/** After how many milliseconds without a touch the law wants a warning, and a logout; 0 is never. */
export function getIdleTimeouts(regulator: ERegulator | undefined, settings: Settings) {
  const { hasIdleWarning, hasIdleLogout } = getLicenceRules(regulator)
  return {
    warning: hasIdleWarning ? toTimeout(settings.KEEP_ALIVE_IDLE_TIMEOUT) : 0,
    logout: hasIdleLogout ? toTimeout(settings.KEEP_ALIVE_AUTO_LOGOUT_TIMEOUT) : 0,
  }
}
