import type { NoParams, StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { PROMOTION_SHEET_OPTIONS } from '@/core/screens/sheetOptions'
import { translate } from '@/i18n/useTranslation'
import type { SportsBoostedAccountEntry } from '@/store/records/sports-boosted-account'

export type SportPromotionsRoutes = {
  SportPromotionsOverview: NoParams
  BoostedAccountDetailsFormSheet: { boostedAccount: SportsBoostedAccountEntry }
}

export function SportPromotionsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="SportPromotionsOverview"
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('profile.sportPromotionsListItemTitle') }}
        getComponent={() => require('./SportPromotionsOverviewScreen').SportPromotionsOverviewScreen}
      />
      <Stack.Screen
        name="BoostedAccountDetailsFormSheet"
        options={PROMOTION_SHEET_OPTIONS}
        getComponent={() => require('./BoostedAccountDetailsFormSheet').BoostedAccountDetailsFormSheet}
      />
    </Stack.Group>
  )
}
