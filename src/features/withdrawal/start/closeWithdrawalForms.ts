import { CommonActions } from '@react-navigation/native'
import { navigationRef } from '@/core/links/navigationRef'

const forms: readonly string[] = ['WithdrawalAmountSelection', 'WithdrawalCompletion']

/** Leads back to the methods and the pending withdrawals. A form left open would invite to send it once more. */
export function closeWithdrawalForms() {
  const state = navigationRef.getRootState()
  const routes = state?.routes.filter(({ name }) => !forms.includes(name))
  if (!state || !routes?.length || routes.length === state.routes.length) return
  navigationRef.dispatch({
    ...CommonActions.reset({ ...state, index: routes.length - 1, routes } as typeof state),
    target: state.key,
  })
}
