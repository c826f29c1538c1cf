import { version } from '@/base/version'
import { useConfigurationSettings } from './useConfigurationSettings'

/** Compares number by number. (The languages' own comparison takes browsers 6 ms to get ready, right at the start.) */
function isNewer(candidate: string, installed: string) {
  const numbers = candidate.split('.').map(Number)
  const others = installed.split('.').map(Number)
  const index = numbers.findIndex((number, place) => number !== (others[place] ?? 0))
  return index >= 0 && numbers[index]! > (others[index] ?? 0)
}

/** Whether the back end approves only newer versions than this one. */
export const isOutdated = (installed: string, approved: readonly string[] = []) =>
  approved.length > 0 && approved.every(other => isNewer(other, installed))

export const useIsAppOutdated = () =>
  isOutdated(version, useConfigurationSettings()?.approvedBuildVersions?.android ?? [])
