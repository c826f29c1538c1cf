import { getLicenceRules } from '@/core/settings/licenceRules'
import type { ERegulator } from '@/store/enums'

/** Dutch players see what is paid out by itself, unless a balance limit stops play instead and nothing is waiting. */
export const hasAutomaticWithdrawal = (regulator: ERegulator | undefined, isPlayBlocked: boolean, amount: number) =>
  getLicenceRules(regulator).hasAutomaticWithdrawal && (!isPlayBlocked || amount > 0)
