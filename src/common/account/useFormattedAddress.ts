import type { UserDomicile } from '@/store/operations/account'

/** An address in one line, such as Main Street 12 b, 1000 City. The back end may leave out parts of it. */
export function useFormattedAddress(address?: UserDomicile) {
  if (!address) return ''
  const { street, houseNumber, box, postalCode, city } = address
  return [
    [street, houseNumber, box],
    [postalCode, city],
  ]
    .map(parts => parts.filter(Boolean).join(' '))
    .filter(Boolean)
    .join(', ')
}
