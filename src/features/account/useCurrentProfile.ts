import { useProfile } from '@/core/account/useProfile'

/** The profile as it is now: outside of the app, the link in an e-mail may just have confirmed the address. */
export const useCurrentProfile = () => useProfile({ staleTime: 0 })
