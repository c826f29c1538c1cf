import { closeFormSheets } from './closeFormSheets'
import { navigationRef } from './navigationRef'

/** Leads to a deposit, also from a sheet. */
export const openDeposit = () =>
  void setTimeout(() => navigationRef.navigate('DepositMethodSelection'), closeFormSheets())
