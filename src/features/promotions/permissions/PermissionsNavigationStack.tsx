import type { NoParams, StackProps } from '@/core/screens/AppStack'

export type PermissionsRoutes = {
  PermissionsOverview: NoParams
}

export function PermissionsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="PermissionsOverview"
        options={{ title: 'Permissions' }}
        getComponent={() =>
          require('./PermissionsOverviewScreenWithAuthentication').PermissionsOverviewScreenWithAuthentication
        }
      />
    </Stack.Group>
  )
}
