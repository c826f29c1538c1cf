import { requireOptionalNativeModule } from 'expo'
import type { LaunchArguments } from './launchArguments.types'

/** The extras of the start, handed on by the app's own native module; a build without it starts with none. */
export const launchArguments =
  requireOptionalNativeModule<{ extras: LaunchArguments }>('LaunchArguments')?.extras ?? ({} as LaunchArguments)
