import { differenceInYears } from 'date-fns/differenceInYears'
import { parseISO } from 'date-fns/parseISO'
import { useNow } from '@/base/time/useNow'
import { useProfile } from '@/core/account/useProfile'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useAuthStore } from '@/login/useAuthStore'
import { useGetLimitConfigurations } from '@/store/api/configuration'
import type { UserProfile } from '@/store/operations/account'

function getAge(identity: UserProfile['identity'], now: number) {
  const { bgcUserIdentity, dgojUserIdentity, ksaUserIdentity } = identity ?? {}
  const birthdate = bgcUserIdentity?.birthdate ?? dgojUserIdentity?.birthdate ?? ksaUserIdentity?.birthdate
  return birthdate ? differenceInYears(now, parseISO(birthdate)) : undefined
}

/**
 * The read of the offered limits, for callers that wait for it or report its failure. A player of unknown age gets the
 * limits of a young adult.
 */
export function useLimitConfigurationsRead() {
  const now = useNow()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const { data: profile, isPending } = useProfile()
  const { youngAdultAge } = useConfigurationSettings()?.regulatorSettings ?? {}
  const age = isLoggedIn ? (getAge(profile?.identity, now) ?? (youngAdultAge && youngAdultAge - 1)) : undefined
  return useGetLimitConfigurations(
    { age },
    // Waits for the player's age. Otherwise the bounds for an unknown age would show for a moment.
    { query: { staleTime: 1_000_000, gcTime: Infinity, enabled: !isLoggedIn || !isPending } },
  )
}

/** The limits that the operator offers at the player's age. */
export const useLimitConfigurations = () => useLimitConfigurationsRead().data
