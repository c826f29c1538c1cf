import type { EVerificationStatus } from '@/base/enums'

export const isVerified = (status?: EVerificationStatus | null) =>
  status === 'Verified' || status === 'VerifiedByDeposit' || status === 'VerifiedByItsMe'
