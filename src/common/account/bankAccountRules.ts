import { electronicFormatIBAN, isValidIBAN } from 'ibantools'
import type { TextKey } from '@/i18n/Texts'
import { translate } from '@/i18n/useTranslation'

export type BankAccountValues = { iban: string; accountHolderName: string }

type Fault = Extract<TextKey, `common.validation.bankAccountNumber.${string}`>

const toNumber = (iban: string) => electronicFormatIBAN(iban) ?? ''
export const isSameIban = (one = '', other = '') => toNumber(one) === toNumber(other)

/** What is wrong with an IBAN as a player types it: with blanks, in small letters. */
export function findIbanFault(iban: string, registered: readonly string[] = []): Fault | undefined {
  if (!iban) return 'common.validation.bankAccountNumber.required'
  if (!isValidIBAN(toNumber(iban))) return 'common.validation.bankAccountNumber.valid'
  const isRegistered = registered.some(other => isSameIban(other, iban))
  return isRegistered ? 'common.validation.bankAccountNumber.unique' : undefined
}

/** The texts for the form of a new bank account. */
export function validateBankAccount({ iban, accountHolderName }: BankAccountValues, registered?: readonly string[]) {
  const fault = findIbanFault(iban, registered)
  return {
    iban: fault && translate(fault),
    accountHolderName: accountHolderName ? undefined : translate('common.validation.accountHolder.required'),
  }
}

/** The refusals of everything that changes a player's bank accounts. */
export const bankAccountRefusal = { group: 'profile.settings.currentBankAccount.errors' } as const
