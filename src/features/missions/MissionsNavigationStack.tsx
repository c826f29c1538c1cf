import type { NoParams, StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS, MODAL_SCREEN_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_SCREEN_OPTIONS, FULL, HALF_AND_FULL } from '@/core/screens/sheetOptions'
import { translate } from '@/i18n/useTranslation'
import type { BoosterPackMissionEntry, BoosterPackServiceId } from '@/store/booster-pack-client/records'
import type { MissionRewardParams } from './rive/getMissionRewardParams'

export type MissionsRoutes = {
  MissionsOverview: NoParams
  MissionRiveScreen: { missionId: BoosterPackServiceId }
  /** Over a running game. */
  MissionsOverviewFormSheet: undefined
  /** `isBottomSheetMission` when the missions themselves stand in a sheet. */
  MissionDetailsFormSheet: { mission: BoosterPackMissionEntry; isBottomSheetMission: boolean }
  MissionRiveFormSheet: { missionId: BoosterPackServiceId }
  MissionReward: MissionRewardParams
}

export function MissionsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="MissionsOverview"
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('profile.missionsListItemTitle') }}
        getComponent={() =>
          require('./overview/MissionsOverviewScreenWithAuthentication').MissionsOverviewScreenWithAuthentication
        }
      />
      <Stack.Screen
        name="MissionRiveScreen"
        options={{ title: translate('profile.missionsListItemTitle') }}
        getComponent={() => require('./rive/MissionRiveScreen').MissionRiveScreen}
      />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen
          name="MissionsOverviewFormSheet"
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
          getComponent={() => require('./overview/MissionsOverviewFormSheet').MissionsOverviewFormSheet}
        />
        <Stack.Screen
          name="MissionDetailsFormSheet"
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
          getComponent={() => require('./details/MissionDetailsFormSheet').MissionDetailsFormSheet}
        />
        <Stack.Screen
          name="MissionRiveFormSheet"
          options={{ sheetAllowedDetents: FULL }}
          getComponent={() => require('./rive/MissionRiveFormSheet').MissionRiveFormSheet}
        />
      </Stack.Group>
    </Stack.Group>
  )
}

/** These exist only during a login. */
export function MissionModalsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={MODAL_SCREEN_OPTIONS}>
      <Stack.Screen name="MissionReward" getComponent={() => require('./rive/MissionRewardModal').MissionRewardModal} />
    </Stack.Group>
  )
}
