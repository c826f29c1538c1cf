import type { EPlayingBreakUserOptionReasonType, EUserLimitV2Period, EUserLimitV2UpdateRequestType } from '@/base/enums'
import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { FULL } from '@/core/screens/sheetOptions'
import type { UserLimitV2UpdateRequestBody, UserLimitV2UpdateResult } from '@/store/operations/deposit-limits'
import { BalanceLimitsScreenWithAuthentication } from './limits/BalanceLimitsScreen'
import { DepositLimitConfirmationFormSheet } from './limits/DepositLimitConfirmationFormSheet'
import { DepositLimitsScreenWithAuthentication } from './limits/DepositLimitsScreen'
import { MultiDepositLimitConfirmationFormSheet } from './limits/MultiDepositLimitConfirmationFormSheet'
import { MultiDepositLimitResultFormSheet } from './limits/MultiDepositLimitResultFormSheet'
import { MultiDepositLimitsScreenWithAuthentication } from './limits/MultiDepositLimitsScreen'
import { NetDepositLimitsScreenWithAuthentication } from './limits/NetDepositLimitsScreen'
import { SessionLimitsScreenWithAuthentication } from './limits/SessionLimitsScreen'
import { PlayingBreakCancellationScreenWithAuthentication } from './playing-break/PlayingBreakCancellationScreen'
import { PlayingBreakConfirmationScreenWithAuthentication } from './playing-break/PlayingBreakConfirmationScreen'
import { PlayingBreakConfirmFormSheet } from './playing-break/PlayingBreakConfirmFormSheet'
import { PlayingBreakScreenWithAuthentication } from './playing-break/PlayingBreakScreen'
import { ResponsibleGamingTestScreen } from './playing-break/ResponsibleGamingTestScreen'
import { ResponsibleGamingScreenWithAuthentication } from './ResponsibleGamingScreen'
import { AutoLogoutFormSheet } from './sessions/AutoLogoutFormSheet'
import { GamingSessionFormSheet } from './sessions/GamingSessionFormSheet'
import { GamingSessionLogoutFormSheet } from './sessions/GamingSessionLogoutFormSheet'
import { GamingSessionOverviewFormSheet } from './sessions/GamingSessionOverviewFormSheet'
import { GamingSessionSummariesForLoginSessionFormSheet } from './sessions/GamingSessionSummariesForLoginSessionFormSheet'
import { GamingSessionSummaryFormSheet } from './sessions/GamingSessionSummaryFormSheet'
import { InactivityFormSheet } from './sessions/InactivityFormSheet'
import { LimitExceededFormSheet } from './sessions/LimitExceededFormSheet'
import { LimitOverviewFormSheet } from './sessions/LimitOverviewFormSheet'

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
  LimitOverviewFormSheet: {
    /** After a warning the player has asked for the limits; then the sheet stays open. */
    source: 'logIn' | 'logOut' | 'playGame' | 'warning'
    /** Called once the player can see the limits. It is not called if the sheet closes before that. */
    onSeen?: () => void
  }
  LimitExceededFormSheet: { limit: 'half' | 'full' }
  GamingSessionFormSheet: { onSuccess?: Action } | undefined
  GamingSessionOverviewFormSheet:
    | { activeGamingSessionExistsOnDifferentDevice?: boolean; handleGamingSessionTerminationByUser?: Action }
    | undefined
  GamingSessionSummaryFormSheet: undefined
  GamingSessionLogoutFormSheet: undefined
  GamingSessionSummariesForLoginSessionFormSheet: undefined
}

export const ResponsibleGamingNavigationStack = createScreens<ResponsibleGamingRoutes>({
  ResponsibleGamingOverview: {
    screen: () => ResponsibleGamingScreenWithAuthentication,
    title: 'profile.responsibleGamingListItemTitle',
    options: LARGE_TITLE_OPTIONS,
    path: 'account/responsible-gaming/:section?',
  },
  PlayingBreak: {
    screen: () => PlayingBreakScreenWithAuthentication,
    title: 'profile.responsibleGaming.playingBreakListItemTitle',
    path: 'account/responsible-gaming/playing-break',
  },
  PlayingBreakConfirmation: {
    screen: () => PlayingBreakConfirmationScreenWithAuthentication,
    title: 'profile.responsibleGaming.playingBreakListItemTitle',
  },
  PlayingBreakCancellation: {
    screen: () => PlayingBreakCancellationScreenWithAuthentication,
    title: 'profile.responsibleGaming.playingBreakListItemTitle',
  },
  DepositLimits: {
    screen: () => DepositLimitsScreenWithAuthentication,
    title: 'profile.responsibleGaming.depositLimitsListItemTitle',
    path: 'account/responsible-gaming/deposit-limit',
  },
  MultiDepositLimits: {
    screen: () => MultiDepositLimitsScreenWithAuthentication,
    title: 'profile.responsibleGaming.depositLimits.multiLimit.screenTitle',
  },
  BalanceLimits: {
    screen: () => BalanceLimitsScreenWithAuthentication,
    title: 'profile.responsibleGaming.balanceLimitsListItemTitle',
    path: 'account/responsible-gaming/balance-limit',
  },
  SessionLimits: {
    screen: () => SessionLimitsScreenWithAuthentication,
    title: 'profile.responsibleGaming.sessionLimitsListItemTitle',
    path: 'account/responsible-gaming/time-limit',
  },
  NetDepositLimit: {
    screen: () => NetDepositLimitsScreenWithAuthentication,
    title: 'profile.responsibleGaming.netDepositLimitListItemTitle',
    path: 'account/responsible-gaming/net-deposit-limit',
  },
  ResponsibleGamingTest: {
    screen: () => ResponsibleGamingTestScreen,
    title: 'profile.responsibleGaming.responsibleGamingTestListItemTitle',
  },
  PlayingBreakConfirmFormSheet: { screen: () => PlayingBreakConfirmFormSheet },
  MultiDepositLimitConfirmationFormSheet: { screen: () => MultiDepositLimitConfirmationFormSheet },
  MultiDepositLimitResultFormSheet: { screen: () => MultiDepositLimitResultFormSheet },
  DepositLimitConfirmationFormSheet: { screen: () => DepositLimitConfirmationFormSheet },
  AutoLogoutFormSheet: { screen: () => AutoLogoutFormSheet },
  InactivityFormSheet: { screen: () => InactivityFormSheet },
  LimitOverviewFormSheet: { screen: () => LimitOverviewFormSheet },
  LimitExceededFormSheet: { screen: () => LimitExceededFormSheet },
  GamingSessionFormSheet: {
    screen: () => GamingSessionFormSheet,
    title: 'actionSheets.gamingSession.title',
    options: { sheetAllowedDetents: FULL },
  },
  GamingSessionOverviewFormSheet: { screen: () => GamingSessionOverviewFormSheet },
  GamingSessionSummaryFormSheet: { screen: () => GamingSessionSummaryFormSheet },
  GamingSessionLogoutFormSheet: { screen: () => GamingSessionLogoutFormSheet },
  GamingSessionSummariesForLoginSessionFormSheet: { screen: () => GamingSessionSummariesForLoginSessionFormSheet },
})
