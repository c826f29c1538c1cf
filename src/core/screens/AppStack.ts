import type { createStackNavigator } from '@/navigation/createStackNavigator'
import type { AppParamList } from '@/navigation/routes'

/**
 * Every stack knows all routes, so that one group of screens serves the root stack and the stacks in tabs.
 *
 * Such a group (`HelpNavigationStack`) is a function that navigators call, not a component. Both begin with
 * 'use no memo': the React Compiler would give the function a state of its own and then leave out some of its calls.
 */
export type AppStack = ReturnType<typeof createStackNavigator<AppParamList>>
