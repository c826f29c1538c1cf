import { useGetVerifications } from '@/store/api/verifications'

/** The player's accounts and wallets with how far each is verified. Every change of them refreshes it. */
export const useVerifications = () => useGetVerifications({ query: { staleTime: 1_000_000 } })
