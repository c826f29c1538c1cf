import { joinReads } from '@/core/reading/joinReads'
import { useLimitConfigurationsRead } from '../useLimitConfigurations'
import { useLimits } from '../useLimits'

/** The limits, and which of them the operator offers. Only with both does the player see them: either alone would hide some. */
export function useLimitOverview() {
  const limits = useLimits()
  const configurations = useLimitConfigurationsRead()
  const { data, isError, refetch } = joinReads({ limits, configurations })
  return {
    limits: limits.data,
    enabledTypes: configurations.data?.enabledLimitTypes ?? [],
    isComplete: !!data,
    isError,
    refetch,
  }
}
