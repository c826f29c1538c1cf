import type { createNativeStackNavigator } from '@react-navigation/native-stack'

type Routes = ReactNavigation.RootParamList

/** Every place of the app that can be opened by name. Each feature declares its own beside its navigation stack. */
export type AppParamList = { [Name in keyof Routes]: Routes[Name] }

/**
 * Every stack knows all routes, so that one group of screens (`HelpNavigationStack`) serves the root stack and the stacks
 * in tabs.
 */
export type AppStack = ReturnType<typeof createNativeStackNavigator<AppParamList>>

/** Screens that take nothing, or whose deep link brings values that they do not read. */
export type NoParams = undefined | { languageCode?: string }
