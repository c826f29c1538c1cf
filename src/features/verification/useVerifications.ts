import { useGetVerifications } from '@/store/api/verifications'

/** The player's identity, accounts and wallets with how far each is verified. The staff may decide at any time, so every visit reads it. */
export const useVerifications = () => useGetVerifications()
