import { type Maybe, MISSING } from '@/base/format/missing'
import { bankCodesByBankId } from './bankCodes'

const withoutBlanks = (iban: string) => iban.replace(/\s/g, '')

/** An IBAN as people read it: in groups of four. */
export const format = (iban: Maybe<string>) =>
  withoutBlanks(iban ?? MISSING)
    .match(/.{1,4}/g)
    ?.join(' ') ?? ''

const bankIds = new Map<string, string>()
/** How many characters name the bank, which each country has settled for itself. */
const codeLengths = new Map<string, number>()
for (const [bankId, countries] of Object.entries(bankCodesByBankId)) {
  for (const [country, codes] of Object.entries(countries)) {
    for (const code of codes) {
      bankIds.set(country + code, bankId)
      codeLengths.set(country, code.length)
    }
  }
}

/** The bank of an account, for its logo; nothing for a bank that the app does not know. */
export function getBankId(iban = '') {
  const [, country = '', account = ''] = /^([A-Z]{2})\d\d(.+)$/.exec(withoutBlanks(iban)) ?? []
  // Italian accounts begin with a check letter.
  const start = country === 'IT' ? 1 : 0
  return bankIds.get(country + account.slice(start, start + (codeLengths.get(country) ?? 0)))
}
