import type { createNativeStackNavigator } from '@react-navigation/native-stack'

type Routes = ReactNavigation.RootParamList

/** Every place of the app that can be opened by name. Each feature declares its own beside its navigation stack. */
export type AppParamList = { [Name in keyof Routes]: Routes[Name] }

/**
 * Every stack knows all routes, so that one group of screens serves the root stack and the stacks in tabs.
 *
 * Such a group (`HelpNavigationStack`) is a function that navigators call, not a component. Both begin with
 * 'use no memo': the React Compiler would give the function a state of its own and then leave out some of its calls.
 */
export type AppStack = ReturnType<typeof createNativeStackNavigator<AppParamList>>
export type StackProps = { Stack: AppStack }

/** Screens that take nothing, or whose deep link brings values that they do not read. */
export type NoParams = undefined | { languageCode?: string }
