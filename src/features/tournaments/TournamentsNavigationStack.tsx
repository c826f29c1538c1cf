import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS, FULL, HALF_AND_FULL } from '@/core/screens/sheetOptions'
import type { ETournamentType } from '@/store/enums'

/** A sheet reads its tournament itself. */
type TournamentSheetParams = { id: number; type: ETournamentType }

export type TournamentsRoutes = {
  TournamentsOverview: { title?: string; urlIdentifier?: string } | undefined
  TournamentDetailsFormSheet: TournamentSheetParams & { name?: string }
  TournamentGameRulesFormSheet: TournamentSheetParams
  TournamentRankingFormSheet: TournamentSheetParams
}

type Props = StackProps & {
  label?: string
  /** Of the page that it shows. */
  urlIdentifier?: string
  /** Without a title the header shows logo and balance. */
  getTitleOptions: (title?: string) => NativeStackNavigationOptions
}

export function TournamentsNavigationStack({ Stack, label, urlIdentifier, getTitleOptions }: Props) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="TournamentsOverview"
        getComponent={() => require('./overview/TournamentsOverviewScreen').TournamentsOverviewScreen}
        initialParams={{ title: label, urlIdentifier }}
        options={({ route }) => getTitleOptions(route.params?.title)}
      />
    </Stack.Group>
  )
}

export function TournamentsFormSheetNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={{ ...FORM_SHEET_SCREEN_OPTIONS, sheetAllowedDetents: FULL }}>
      <Stack.Screen
        name="TournamentDetailsFormSheet"
        getComponent={() => require('./details/TournamentDetailsSheet').TournamentDetailsSheet}
      />
      <Stack.Screen
        name="TournamentGameRulesFormSheet"
        options={{ sheetAllowedDetents: HALF_AND_FULL }}
        getComponent={() => require('./rules/TournamentGameRulesFormSheet').TournamentGameRulesFormSheet}
      />
      <Stack.Screen
        name="TournamentRankingFormSheet"
        getComponent={() => require('./ranking/TournamentRankingFormSheet').TournamentRankingFormSheet}
      />
    </Stack.Group>
  )
}
