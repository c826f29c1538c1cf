import type { createStackNavigator } from './createStackNavigator'
import type { AppParamList } from './routes'

/** Every stack knows all routes, so that one group of screens serves the root stack and the stacks in tabs. */
export type AppStack = ReturnType<typeof createStackNavigator<AppParamList>>
