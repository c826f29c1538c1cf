import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'

export type VouchersRoutes = {
  Vouchers: ComingParams
  RedeemVoucherFormSheet: ComingParams
}

export function VouchersNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="Vouchers" component={ComingScreen} options={{ title: '' }} />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen name="RedeemVoucherFormSheet" component={ComingScreen} />
      </Stack.Group>
    </Stack.Group>
  )
}
