import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'

export type TournamentsRoutes = {
  TournamentsOverview: { title?: string } | undefined
  TournamentDetailsFormSheet: ComingParams
  TournamentGameRulesFormSheet: ComingParams
  TournamentRankingFormSheet: ComingParams
}

type Props = StackProps & {
  label?: string
  /** Without a title the header shows logo and balance. */
  getTitleOptions: (title?: string) => NativeStackNavigationOptions
}

export function TournamentsNavigationStack({ Stack, label, getTitleOptions }: Props) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="TournamentsOverview"
        component={ComingScreen}
        initialParams={{ title: label }}
        options={({ route }) => getTitleOptions(route.params?.title)}
      />
    </Stack.Group>
  )
}

export function TournamentsFormSheetNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
      <Stack.Screen name="TournamentDetailsFormSheet" component={ComingScreen} />
      <Stack.Screen name="TournamentGameRulesFormSheet" component={ComingScreen} />
      <Stack.Screen name="TournamentRankingFormSheet" component={ComingScreen} />
    </Stack.Group>
  )
}
