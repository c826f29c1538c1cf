import type { EVerificationStatus } from '@/store/enums'

export const isVerified = (status?: EVerificationStatus | null) =>
  status === 'Verified' || status === 'VerifiedByDeposit' || status === 'VerifiedByItsMe'
