import type { NoParams, StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_SCREEN_OPTIONS, FULL, HALF_AND_FULL } from '@/core/screens/sheetOptions'
import { translate } from '@/i18n/useTranslation'
import type {
  EPlayingBreakUserOptionReasonType,
  EUserLimitV2Period,
  EUserLimitV2UpdateRequestType,
} from '@/store/enums'
import type { UserLimitV2UpdateRequestBody, UserLimitV2UpdateResult } from '@/store/records/deposit-limits'

type Action = () => unknown

export type ResponsibleGamingRoutes = {
  ResponsibleGamingOverview: NoParams
  PlayingBreak: NoParams
  /** The end in milliseconds, here and in the sheet. */
  PlayingBreakConfirmation: { endDate: number }
  PlayingBreakCancellation: undefined
  DepositLimits: NoParams
  MultiDepositLimits: undefined
  BalanceLimits: NoParams
  SessionLimits: NoParams
  NetDepositLimit: NoParams
  /** The raise of a deposit limit that waits for the answers. */
  ResponsibleGamingTest: { limitUpdateRequestId?: number } | undefined
  PlayingBreakConfirmFormSheet: {
    endDate: number
    reasonType: EPlayingBreakUserOptionReasonType
    reason: string | null
  }
  MultiDepositLimitConfirmationFormSheet: { batch: UserLimitV2UpdateRequestBody[] }
  MultiDepositLimitResultFormSheet: { results: UserLimitV2UpdateResult[] }
  DepositLimitConfirmationFormSheet: {
    period: EUserLimitV2Period
    updateRequestType: EUserLimitV2UpdateRequestType
    /** In euro; nothing for a cancellation. */
    newLimit?: number
    resetForm?: Action
  }
  AutoLogoutFormSheet: { onResetTimer: Action }
  InactivityFormSheet: { onResetTimer: Action }
  LimitOverviewFormSheet: { source: 'logIn' | 'logOut' | 'playGame' }
  LimitExceededFormSheet: { limit: 'half' | 'full' }
  GamingSessionFormSheet: { onSuccess?: Action } | undefined
  GamingSessionOverviewFormSheet:
    | { activeGamingSessionExistsOnDifferentDevice?: boolean; handleGamingSessionTerminationByUser?: Action }
    | undefined
  GamingSessionSummaryFormSheet: undefined
  GamingSessionLogoutFormSheet: undefined
  GamingSessionSummariesForLoginSessionFormSheet: undefined
}

export function ResponsibleGamingNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="ResponsibleGamingOverview"
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('profile.responsibleGamingListItemTitle') }}
        getComponent={() => require('./ResponsibleGamingScreen').ResponsibleGamingScreenWithAuthentication}
      />
      <Stack.Screen
        name="PlayingBreak"
        options={{ title: translate('profile.responsibleGaming.playingBreakListItemTitle') }}
        getComponent={() => require('./playing-break/PlayingBreakScreen').PlayingBreakScreenWithAuthentication}
      />
      <Stack.Screen
        name="PlayingBreakConfirmation"
        options={{ title: translate('profile.responsibleGaming.playingBreakListItemTitle') }}
        getComponent={() =>
          require('./playing-break/PlayingBreakConfirmationScreen').PlayingBreakConfirmationScreenWithAuthentication
        }
      />
      <Stack.Screen
        name="PlayingBreakCancellation"
        options={{ title: translate('profile.responsibleGaming.playingBreakListItemTitle') }}
        getComponent={() =>
          require('./playing-break/PlayingBreakCancellationScreen').PlayingBreakCancellationScreenWithAuthentication
        }
      />
      <Stack.Screen
        name="DepositLimits"
        options={{ title: translate('profile.responsibleGaming.depositLimitsListItemTitle') }}
        getComponent={() => require('./limits/DepositLimitsScreen').DepositLimitsScreenWithAuthentication}
      />
      <Stack.Screen
        name="MultiDepositLimits"
        options={{ title: translate('profile.responsibleGaming.depositLimits.multiLimit.screenTitle') }}
        getComponent={() => require('./limits/MultiDepositLimitsScreen').MultiDepositLimitsScreenWithAuthentication}
      />
      <Stack.Screen
        name="BalanceLimits"
        options={{ title: translate('profile.responsibleGaming.balanceLimitsListItemTitle') }}
        getComponent={() => require('./limits/BalanceLimitsScreen').BalanceLimitsScreenWithAuthentication}
      />
      <Stack.Screen
        name="SessionLimits"
        options={{ title: translate('profile.responsibleGaming.sessionLimitsListItemTitle') }}
        getComponent={() => require('./limits/SessionLimitsScreen').SessionLimitsScreenWithAuthentication}
      />
      <Stack.Screen
        name="NetDepositLimit"
        options={{ title: translate('profile.responsibleGaming.netDepositLimitListItemTitle') }}
        getComponent={() => require('./limits/NetDepositLimitsScreen').NetDepositLimitsScreenWithAuthentication}
      />
      <Stack.Screen
        name="ResponsibleGamingTest"
        options={{ title: translate('profile.responsibleGaming.responsibleGamingTestListItemTitle') }}
        getComponent={() => require('./playing-break/ResponsibleGamingTestScreen').ResponsibleGamingTestScreen}
      />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen
          name="PlayingBreakConfirmFormSheet"
          getComponent={() => require('./playing-break/PlayingBreakConfirmFormSheet').PlayingBreakConfirmFormSheet}
        />
        <Stack.Screen
          name="MultiDepositLimitConfirmationFormSheet"
          getComponent={() =>
            require('./limits/MultiDepositLimitConfirmationFormSheet').MultiDepositLimitConfirmationFormSheet
          }
        />
        <Stack.Screen
          name="MultiDepositLimitResultFormSheet"
          getComponent={() => require('./limits/MultiDepositLimitResultFormSheet').MultiDepositLimitResultFormSheet}
        />
        <Stack.Screen
          name="DepositLimitConfirmationFormSheet"
          getComponent={() => require('./limits/DepositLimitConfirmationFormSheet').DepositLimitConfirmationFormSheet}
        />
        <Stack.Screen
          name="AutoLogoutFormSheet"
          getComponent={() => require('./sessions/AutoLogoutFormSheet').AutoLogoutFormSheet}
        />
        <Stack.Screen
          name="InactivityFormSheet"
          getComponent={() => require('./sessions/InactivityFormSheet').InactivityFormSheet}
        />
        <Stack.Screen
          name="LimitOverviewFormSheet"
          getComponent={() => require('./sessions/LimitOverviewFormSheet').LimitOverviewFormSheet}
        />
        <Stack.Screen
          name="LimitExceededFormSheet"
          getComponent={() => require('./sessions/LimitExceededFormSheet').LimitExceededFormSheet}
        />
        <Stack.Screen
          name="GamingSessionFormSheet"
          options={{ sheetAllowedDetents: FULL }}
          getComponent={() => require('./sessions/GamingSessionFormSheet').GamingSessionFormSheet}
        />
        <Stack.Screen
          name="GamingSessionOverviewFormSheet"
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
          getComponent={() => require('./sessions/GamingSessionOverviewFormSheet').GamingSessionOverviewFormSheet}
        />
        <Stack.Screen
          name="GamingSessionSummaryFormSheet"
          getComponent={() => require('./sessions/GamingSessionSummaryFormSheet').GamingSessionSummaryFormSheet}
        />
        <Stack.Screen
          name="GamingSessionLogoutFormSheet"
          getComponent={() => require('./sessions/GamingSessionLogoutFormSheet').GamingSessionLogoutFormSheet}
        />
        <Stack.Screen
          name="GamingSessionSummariesForLoginSessionFormSheet"
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
          getComponent={() =>
            require('./sessions/GamingSessionSummariesForLoginSessionFormSheet')
              .GamingSessionSummariesForLoginSessionFormSheet
          }
        />
      </Stack.Group>
    </Stack.Group>
  )
}
