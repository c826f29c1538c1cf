import type { StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_HEADER_OPTIONS, FORM_SHEET_SCREEN_OPTIONS, HALF_AND_FULL } from '@/core/screens/sheetOptions'
import type { ECashbackStatus } from '@/store/enums'
import type { CashbackOverviewEntry } from '@/store/records/cashbacks'

export type CashbackRoutes = {
  /** The view "wins" shows what has been paid. */
  CashbackOverview: { view?: string; languageCode?: string } | undefined
  CashbackOverviewFormSheet: undefined
  CashbackDetailsFormSheet: { cashback: CashbackOverviewEntry; status: ECashbackStatus }
}

export function CashbackNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="CashbackOverview"
        options={{ ...LARGE_TITLE_OPTIONS, title: '' }}
        getComponent={() => require('./CashbackOverviewScreen').CashbackOverviewScreen}
      />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen
          name="CashbackOverviewFormSheet"
          options={FORM_SHEET_HEADER_OPTIONS}
          getComponent={() => require('./CashbackOverviewFormSheet').CashbackOverviewFormSheet}
        />
        <Stack.Screen
          name="CashbackDetailsFormSheet"
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
          getComponent={() => require('./CashbackDetailsFormSheet').CashbackDetailsFormSheet}
        />
      </Stack.Group>
    </Stack.Group>
  )
}
