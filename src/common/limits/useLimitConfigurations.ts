import { differenceInYears } from 'date-fns/differenceInYears'
import { parseISO } from 'date-fns/parseISO'
import { useProfile } from '@/core/account/useProfile'
import { useNow } from '@/core/base/time/useNow'
import { useAuthStore } from '@/core/session/useAuthStore'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useGetLimitConfigurations } from '@/store/api/configuration'
import type { UserProfile } from '@/store/operations/account'

function getAge(identity: UserProfile['identity'], now: number) {
  const { bgcUserIdentity, dgojUserIdentity, ksaUserIdentity } = identity ?? {}
  const birthdate = bgcUserIdentity?.birthdate ?? dgojUserIdentity?.birthdate ?? ksaUserIdentity?.birthdate
  return birthdate ? differenceInYears(now, parseISO(birthdate)) : undefined
}

/** For what must wait for the offered limits, or tell that they could not be read. A player of unknown age gets those of a young adult. */
export function useLimitConfigurationsRead() {
  const now = useNow()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const { data: profile, isPending } = useProfile()
  const { youngAdultAge } = useConfigurationSettings()?.regulatorSettings ?? {}
  const age = isLoggedIn ? (getAge(profile?.identity, now) ?? (youngAdultAge && youngAdultAge - 1)) : undefined
  return useGetLimitConfigurations(
    { age },
    // The bounds for no age would show for a moment, and then change.
    { query: { staleTime: 1_000_000, gcTime: Infinity, enabled: !isLoggedIn || !isPending } },
  )
}

/** The limits that the operator offers at the player's age. */
export const useLimitConfigurations = () => useLimitConfigurationsRead().data
