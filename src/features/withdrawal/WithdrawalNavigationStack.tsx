import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'

export type WithdrawalRoutes = {
  WithdrawalMethodSelection: ComingParams
  WithdrawalAmountSelection: ComingParams
  WithdrawalCompletion: ComingParams
}

export function WithdrawalNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="WithdrawalMethodSelection" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="WithdrawalAmountSelection" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="WithdrawalCompletion" component={ComingScreen} options={{ title: '' }} />
    </Stack.Group>
  )
}
