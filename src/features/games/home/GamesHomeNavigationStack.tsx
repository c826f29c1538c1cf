import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { AppParamList, StackProps } from '@/core/screens/AppStack'
import { GamesHomeScreen } from './GamesHomeScreen'

export type GamesHomeParams = AppParamList['Root'] & { urlIdentifier: string }
export type GamesHomeRoutes = { GamesHome: GamesHomeParams }

type Props = StackProps & { initialParams: GamesHomeParams; options?: NativeStackNavigationOptions }

/** The lobby itself, which lies in a tab. */
export function GamesHomeNavigationStack({ Stack, initialParams, options }: Props) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="GamesHome"
        getComponent={() => GamesHomeScreen}
        initialParams={initialParams}
        options={options}
      />
    </Stack.Group>
  )
}
