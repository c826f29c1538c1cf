import type { ETournamentType } from '@/base/enums'
import { createScreens } from '@/core/screens/createScreens'
import { FULL, HALF_SHEET_OPTIONS } from '@/core/screens/sheetOptions'
import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import { TournamentDetailsSheet } from './details/TournamentDetailsSheet'
import { FenrookEntryFormSheet } from './entry/FenrookEntryFormSheet'
import { TournamentsOverviewScreen } from './overview/TournamentsOverviewScreen'
import { TournamentRankingFormSheet } from './ranking/TournamentRankingFormSheet'
import { TournamentGameRulesFormSheet } from './rules/TournamentGameRulesFormSheet'

/** A sheet reads its tournament itself. */
type TournamentSheetParams = { id: number; type: ETournamentType }

export type TournamentsRoutes = { TournamentsOverview: { title?: string; urlIdentifier?: string } | undefined }

export type TournamentSheetRoutes = {
  TournamentDetailsFormSheet: TournamentSheetParams & { name?: string }
  TournamentGameRulesFormSheet: TournamentSheetParams
  TournamentRankingFormSheet: TournamentSheetParams
  FenrookEntryFormSheet: { tournament: FenrookTournamentV2 }
}

export const TournamentsNavigationStack = createScreens<TournamentsRoutes>({
  TournamentsOverview: { screen: () => TournamentsOverviewScreen },
})

export const TournamentsFormSheetNavigationStack = createScreens<TournamentSheetRoutes>(
  {
    TournamentDetailsFormSheet: { screen: () => TournamentDetailsSheet },
    TournamentGameRulesFormSheet: { screen: () => TournamentGameRulesFormSheet, options: HALF_SHEET_OPTIONS },
    TournamentRankingFormSheet: { screen: () => TournamentRankingFormSheet },
    FenrookEntryFormSheet: { screen: () => FenrookEntryFormSheet, options: { sheetAllowedDetents: 'fitToContents' } },
  },
  { sheetAllowedDetents: FULL },
)
