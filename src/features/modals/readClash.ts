import { readTokenClaims } from '@/base/readTokenClaims'
import { formatBelgianNationalNumber } from './formatBelgianNationalNumber'

type ClashClaims = {
  connection?: string
  data?: { email?: string; phone_number?: string; identificationNumber?: string } | null
}

/** Whose account a login clashes with; nothing for a token that cannot be read. */
export function readClash(jwt: string) {
  const { connection, data } = readTokenClaims<ClashClaims>(jwt) ?? {}
  if (!connection) return undefined
  const { email, phone_number, identificationNumber } = data ?? {}
  return {
    connection,
    /** What the token does not tell is a dash. */
    texts: {
      email: email || '-',
      phoneNumber: phone_number || '-',
      nationalNumber: formatBelgianNationalNumber(String(identificationNumber ?? '')) || '-',
    },
  }
}
