import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'

export type PersonalInfoRoutes = {
  PersonalInfoOverview: ComingParams
  ChangeEmail: ComingParams
  ChangeUsername: ComingParams
  ChangePhoneNumber: ComingParams
  UpdateAddress: ComingParams
}

export function PersonalInfoNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="PersonalInfoOverview" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="ChangeEmail" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="ChangeUsername" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="ChangePhoneNumber" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="UpdateAddress" component={ComingScreen} options={{ title: '' }} />
    </Stack.Group>
  )
}
