import type { UserDomicile } from '@/store/records/account'

/** An address in one line, such as Main Street 12 b, 1000 City. */
export function useFormattedAddress(address?: UserDomicile) {
  if (!address) return ''
  const { street, houseNumber, box, postalCode, city } = address
  return `${street} ${houseNumber}${box ? ` ${box}` : ''}, ${postalCode} ${city}`
}
