import { useGetPaymentCredentialActions } from '@/store/api/payment-credentials'

/** What the player may do with each type of credential. The back end alone decides it. */
export const usePaymentCredentialActions = () => useGetPaymentCredentialActions({ query: { staleTime: 1_000_000 } })
