import { differenceInYears } from 'date-fns/differenceInYears'
import { parseISO } from 'date-fns/parseISO'
import { useProfile } from '@/core/account/useProfile'
import { useNow } from '@/core/base/useNow'
import { useAuthStore } from '@/core/session/useAuthStore'
import { useGetLimitConfigurations } from '@/store/api/configuration'
import type { UserProfile } from '@/store/records/account'

export function getAge(identity: UserProfile['identity'], now: number) {
  const { bgcUserIdentity, dgojUserIdentity, ksaUserIdentity } = identity ?? {}
  const birthdate = bgcUserIdentity?.birthdate ?? dgojUserIdentity?.birthdate ?? ksaUserIdentity?.birthdate
  return birthdate ? differenceInYears(now, parseISO(birthdate)) : undefined
}

/** The limits that the operator offers at the player's age. */
export function useLimitConfigurations() {
  const now = useNow()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const { data: profile } = useProfile()
  const age = isLoggedIn ? getAge(profile?.identity, now) : undefined
  return useGetLimitConfigurations({ age }, { query: { staleTime: 1_000_000, gcTime: Infinity } }).data
}
