import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { NoParams, StackProps } from '@/core/screens/AppStack'

export type HubRoutes = { Hub: NoParams }

type HubNavigationStackProps = StackProps & {
  /** The header: with the hub's name, or with logo and balance. */
  options?: NativeStackNavigationOptions
}

export function HubNavigationStack({ Stack, options }: HubNavigationStackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="Hub" options={options} getComponent={() => require('./HubScreen').HubScreen} />
    </Stack.Group>
  )
}
