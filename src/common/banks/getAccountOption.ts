import { IconSource } from '@/design-system/icons'
import { getBankLogo } from './bankLogos'
import { format, getBankId } from './iban'

/** A bank account as one of several to choose from. */
export const getAccountOption = (iban: string, isVerified: boolean, appearance: string) => ({
  label: `${format(iban)}${isVerified ? ' ✅' : ''}`,
  value: iban,
  icon: getBankLogo(getBankId(iban), appearance) ?? IconSource.Wallet,
})
