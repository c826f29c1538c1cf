import type { ERegulator } from '@/base/enums'
import { getLicenceRules } from '@/core/settings/licenceRules'

/** Whether to show the amount that is paid out automatically. If a balance limit stops play instead, only above 0. */
export const hasAutomaticWithdrawal = (regulator: ERegulator | undefined, isPlayBlocked: boolean, amount: number) =>
  getLicenceRules(regulator).hasAutomaticWithdrawal && (!isPlayBlocked || amount > 0)
