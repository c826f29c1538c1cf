import { removeRoutes } from '@/core/links/navigationRef'

const forms: readonly string[] = ['WithdrawalAmountSelection', 'WithdrawalCompletion']

/** Leads back to the methods and the pending withdrawals. A form left open would invite to send it once more. */
export const closeWithdrawalForms = () => removeRoutes(name => forms.includes(name))
