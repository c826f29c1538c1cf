import type { ECashbackStatus } from '@/base/enums'
import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_HEADER_OPTIONS } from '@/core/screens/sheetOptions'
import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'
import { CashbackDetailsFormSheet } from './CashbackDetailsFormSheet'
import { CashbackOverviewFormSheet } from './CashbackOverviewFormSheet'
import { CashbackOverviewScreen } from './CashbackOverviewScreen'

export type CashbackRoutes = {
  /** The view "wins" shows what has been paid. */
  CashbackOverview: { view?: string; languageCode?: string } | undefined
  CashbackOverviewFormSheet: undefined
  CashbackDetailsFormSheet: { cashback: CashbackOverviewEntry; status: ECashbackStatus }
}

export const CashbackNavigationStack = createScreens<CashbackRoutes>({
  CashbackOverview: {
    screen: () => CashbackOverviewScreen,
    options: { ...LARGE_TITLE_OPTIONS, title: '' },
    path: 'promotions/cashbacks',
  },
  CashbackOverviewFormSheet: {
    screen: () => CashbackOverviewFormSheet,
    options: FORM_SHEET_HEADER_OPTIONS,
  },
  CashbackDetailsFormSheet: { screen: () => CashbackDetailsFormSheet },
})
