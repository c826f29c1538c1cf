import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { PermissionsOverviewScreenWithAuthentication } from './PermissionsOverviewScreenWithAuthentication'

export type PermissionsRoutes = {
  PermissionsOverview: NoParams
}

export const PermissionsNavigationStack = createScreens<PermissionsRoutes>({
  PermissionsOverview: {
    screen: () => PermissionsOverviewScreenWithAuthentication,
    title: 'profile.permissionsListItemTitle',
    path: 'promotions/permissions',
  },
})
