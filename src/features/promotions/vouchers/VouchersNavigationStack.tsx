import type { NoParams, StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'
import { translate } from '@/i18n/useTranslation'
import type { VoucherEntry } from '@/store/records/vouchers'

export type VouchersRoutes = {
  Vouchers: NoParams
  RedeemVoucherFormSheet: VoucherEntry
}

export function VouchersNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="Vouchers"
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('profile.vouchersListItemTitle') }}
        getComponent={() => require('./VouchersScreen').VouchersScreen}
      />
      <Stack.Screen
        name="RedeemVoucherFormSheet"
        options={FORM_SHEET_SCREEN_OPTIONS}
        getComponent={() => require('./RedeemVoucherFormSheet').RedeemVoucherFormSheet}
      />
    </Stack.Group>
  )
}
