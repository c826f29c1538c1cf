import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'

export type PermissionsRoutes = {
  PermissionsOverview: ComingParams
}

export function PermissionsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="PermissionsOverview" component={ComingScreen} options={{ title: '' }} />
    </Stack.Group>
  )
}
