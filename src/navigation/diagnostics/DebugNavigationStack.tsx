import type { StackProps } from '@/core/screens/AppStack'

export type DiagnosticsRoutes = Record<
  | 'Debug'
  | 'AppStorage'
  | 'AuthenticatedStartup'
  | 'BankLogos'
  | 'ConfigurationSettings'
  | 'DesignSystem'
  | 'QueryClient'
  | 'LocalNotifications',
  undefined
>

/** For testers only, in English. */
export function DebugNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="Debug"
        options={{ title: 'Debug' }}
        getComponent={() => require('./DebugScreen').DebugScreen}
      />
      <Stack.Screen
        name="AppStorage"
        options={{ title: 'App storage' }}
        getComponent={() => require('./AppStorageScreen').AppStorageScreen}
      />
      <Stack.Screen
        name="AuthenticatedStartup"
        options={{ title: 'Authenticated startup' }}
        getComponent={() => require('./AuthenticatedStartupScreen').AuthenticatedStartupScreen}
      />
      <Stack.Screen
        name="BankLogos"
        options={{ title: 'Bank logos' }}
        getComponent={() => require('./BankLogosScreen').BankLogosScreen}
      />
      <Stack.Screen
        name="ConfigurationSettings"
        options={{ title: 'Configuration settings' }}
        getComponent={() => require('./ConfigurationSettingsScreen').ConfigurationSettingsScreen}
      />
      <Stack.Screen
        name="DesignSystem"
        options={{ title: 'Design system' }}
        getComponent={() => require('./DesignSystemScreen').DesignSystemScreen}
      />
      <Stack.Screen
        name="QueryClient"
        options={{ title: 'Query client (Portal API)' }}
        getComponent={() => require('./QueryClientScreen').QueryClientScreen}
      />
      <Stack.Screen
        name="LocalNotifications"
        options={{ title: 'Local notifications' }}
        getComponent={() => require('./LocalNotificationsScreen').LocalNotificationsScreen}
      />
    </Stack.Group>
  )
}
