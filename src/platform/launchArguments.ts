import { NativeModules } from 'react-native'
import type { LaunchArguments } from './launchArguments.types'

/** The extras of the start, handed on by the app's own native module; a build without it starts with none. */
export const launchArguments: LaunchArguments = NativeModules.LaunchArguments?.getConstants?.() ?? {}
