import type { UserDomicile } from '@/store/operations/account'
import { useFormattedAddress } from './useFormattedAddress'

test.each([
  [{ street: 'Meir', houseNumber: '12', box: 'b', postalCode: '2000', city: 'Antwerpen' }, 'Meir 12 b, 2000 Antwerpen'],
  [{ street: 'Meir', city: 'Antwerpen' }, 'Meir, Antwerpen'],
  [{ city: 'Gent' }, 'Gent'],
  [undefined, ''],
])('%j reads "%s"', (address, text) => expect(useFormattedAddress(address as UserDomicile)).toBe(text))
