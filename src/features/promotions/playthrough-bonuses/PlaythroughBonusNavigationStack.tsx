import type { StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_HEADER_OPTIONS, FORM_SHEET_SCREEN_OPTIONS, HALF_AND_FULL } from '@/core/screens/sheetOptions'
import { translate } from '@/i18n/useTranslation'
import type { PlaythroughBonusEntry } from '@/store/records/bonuses'

export type PlaythroughBonusRoutes = {
  /** The view "history" shows what has become of earlier bonuses. */
  PlaythroughBonusOverview: { view?: string; languageCode?: string } | undefined
  PlaythroughBonusesFormSheet: undefined
  PlaythroughBonusDetailsFormSheet: { bonus: PlaythroughBonusEntry }
}

export function PlaythroughBonusNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="PlaythroughBonusOverview"
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('profile.playthroughBonuseListItemTitle') }}
        getComponent={() => require('./PlaythroughBonusesOverviewScreen').PlaythroughBonusesOverviewScreen}
      />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen
          name="PlaythroughBonusesFormSheet"
          options={FORM_SHEET_HEADER_OPTIONS}
          getComponent={() => require('./PlaythroughBonusesFormSheet').PlaythroughBonusesFormSheet}
        />
        <Stack.Screen
          name="PlaythroughBonusDetailsFormSheet"
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
          getComponent={() => require('./PlaythroughBonusDetailsFormSheet').PlaythroughBonusDetailsFormSheet}
        />
      </Stack.Group>
    </Stack.Group>
  )
}
