import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS, FULL, HALF_AND_FULL } from '@/core/screens/sheetOptions'

type Action = () => unknown

export type ResponsibleGamingRoutes = {
  ResponsibleGamingOverview: ComingParams
  PlayingBreak: ComingParams
  PlayingBreakConfirmation: ComingParams
  PlayingBreakCancellation: ComingParams
  DepositLimits: ComingParams
  MultiDepositLimits: ComingParams
  BalanceLimits: ComingParams
  SessionLimits: ComingParams
  NetDepositLimit: ComingParams
  ResponsibleGamingTest: ComingParams
  PlayingBreakConfirmFormSheet: ComingParams
  MultiDepositLimitConfirmationFormSheet: ComingParams
  MultiDepositLimitResultFormSheet: ComingParams
  DepositLimitConfirmationFormSheet: ComingParams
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
      <Stack.Screen name="ResponsibleGamingOverview" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="PlayingBreak" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="PlayingBreakConfirmation" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="PlayingBreakCancellation" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="DepositLimits" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="MultiDepositLimits" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="BalanceLimits" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="SessionLimits" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="NetDepositLimit" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="ResponsibleGamingTest" component={ComingScreen} options={{ title: '' }} />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen name="PlayingBreakConfirmFormSheet" component={ComingScreen} />
        <Stack.Screen name="MultiDepositLimitConfirmationFormSheet" component={ComingScreen} />
        <Stack.Screen name="MultiDepositLimitResultFormSheet" component={ComingScreen} />
        <Stack.Screen name="DepositLimitConfirmationFormSheet" component={ComingScreen} />
        <Stack.Screen
          name="AutoLogoutFormSheet"
          getComponent={() => require('./AutoLogoutFormSheet').AutoLogoutFormSheet}
        />
        <Stack.Screen
          name="InactivityFormSheet"
          getComponent={() => require('./InactivityFormSheet').InactivityFormSheet}
        />
        <Stack.Screen
          name="LimitOverviewFormSheet"
          getComponent={() => require('./LimitOverviewFormSheet').LimitOverviewFormSheet}
        />
        <Stack.Screen
          name="LimitExceededFormSheet"
          getComponent={() => require('./LimitExceededFormSheet').LimitExceededFormSheet}
        />
        <Stack.Screen
          name="GamingSessionFormSheet"
          options={{ sheetAllowedDetents: FULL }}
          getComponent={() => require('./GamingSessionFormSheet').GamingSessionFormSheet}
        />
        <Stack.Screen
          name="GamingSessionOverviewFormSheet"
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
          component={ComingScreen}
        />
        <Stack.Screen name="GamingSessionSummaryFormSheet" component={ComingScreen} />
        <Stack.Screen
          name="GamingSessionLogoutFormSheet"
          getComponent={() => require('./GamingSessionLogoutFormSheet').GamingSessionLogoutFormSheet}
        />
        <Stack.Screen
          name="GamingSessionSummariesForLoginSessionFormSheet"
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
          getComponent={() =>
            require('./GamingSessionSummariesForLoginSessionFormSheet').GamingSessionSummariesForLoginSessionFormSheet
          }
        />
      </Stack.Group>
    </Stack.Group>
  )
}
