import { readTokenClaims } from '@/core/base/readTokenClaims'
import { formatBelgianNationalNumber } from './formatBelgianNationalNumber'

type ClashClaims = {
  connection?: string
  data?: { email?: string; phone_number?: string; identificationNumber?: string }
}

/** Whose account a login clashes with, for display: what the token does not tell is a dash. */
export function readClash(jwt: string) {
  const { connection, data = {} } = readTokenClaims<ClashClaims>(jwt) ?? {}
  return {
    connection,
    email: data.email || '-',
    phoneNumber: data.phone_number || '-',
    nationalNumber: formatBelgianNationalNumber(data.identificationNumber ?? '') || '-',
  }
}
