import type { CurrentDomicileVerification } from '@/store/operations/verifications'

/** An address that is to be verified, or has been. */
export type DomicileVerification = CurrentDomicileVerification & Required<Pick<CurrentDomicileVerification, 'domicile'>>
