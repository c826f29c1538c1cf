import { IconSource } from '@/design-system/icons'
import { getBankLogo } from './bankLogos'
import { format, getBankId } from './iban'

/** A number with its tick, which never stands alone on a second line. */
export const getVerifiedLabel = (number: string, isVerified: boolean) => (isVerified ? `${number}\u00A0✅` : number)

/** A bank account as one of several to choose from. */
export const getAccountOption = (iban: string, isVerified: boolean, appearance: string) => ({
  label: getVerifiedLabel(format(iban), isVerified),
  value: iban,
  icon: getBankLogo(getBankId(iban), appearance) ?? IconSource.Wallet,
})
