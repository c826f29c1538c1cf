import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import type { VoucherEntry } from '@/store/operations/vouchers'
import { RedeemVoucherFormSheet } from './RedeemVoucherFormSheet'
import { VouchersScreen } from './VouchersScreen'

export type VouchersRoutes = {
  Vouchers: NoParams
  RedeemVoucherFormSheet: VoucherEntry
}

export const VouchersNavigationStack = createScreens<VouchersRoutes>({
  Vouchers: {
    screen: () => VouchersScreen,
    title: 'profile.vouchersListItemTitle',
    options: LARGE_TITLE_OPTIONS,
    path: 'promotions/vouchers',
  },
  RedeemVoucherFormSheet: { screen: () => RedeemVoucherFormSheet },
})
