import type { LaunchArguments } from './launchArguments.types'

const query = new URLSearchParams(location.search)

export const launchArguments: LaunchArguments = { i18nCimode: query.has('i18nCimode') }
