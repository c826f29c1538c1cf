import type { EPaymentMethod } from '@/base/enums'
import { uncapitalizeWord } from '@/base/format/uncapitalizeWord'
import { useAppLanguageStore } from '@/i18n/language/useAppLanguageStore'

/** The methods that are named by a common word. All others bear a brand's name or an abbreviation. */
const commonWords: readonly string[] = [
  'BankTransfer',
  'Cash',
  'CreditCard',
  'InstantWithdrawal',
  'Mock',
  'Voucher',
] satisfies EPaymentMethod[]

/** A payment method's name after the first word of a sentence: "creditcard", but "PayPal". */
export const getNameInSentence = (name: string, method: string) =>
  commonWords.includes(method) ? uncapitalizeWord(name, useAppLanguageStore.getState().appLanguage) : name
