import { version } from '@/store/version'
import { useConfigurationSettings } from './useConfigurationSettings'

/** Whether the back end approves only newer versions than this one. */
export const isOutdated = (installed: string, approved: readonly string[] = []) =>
  approved.length > 0 && approved.every(other => other.localeCompare(installed, 'en', { numeric: true }) > 0)

export const useIsAppOutdated = () =>
  isOutdated(version, useConfigurationSettings()?.approvedBuildVersions?.android ?? [])
