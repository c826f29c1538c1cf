import type { EPaymentCredentialActions, EPaymentCredentialIdentifierType, EPaymentCredentialType } from '@/base/enums'
import { validationRules } from '@/base/forms/validationRules'
import { findIbanFault } from '@/common/account/bankAccountRules'
import type { PaymentCredentialActionOverview, PaymentCredentialItem } from '@/store/operations/payment-credentials'

/** The types that have a place in the list, in its order. */
const listedTypes: EPaymentCredentialType[] = ['BankAccount', 'CreditCard', 'PayPal', 'Neteller', 'Skrill']

/** What the back end's catalogue says of a type. */
export const findActions = (
  catalogue: readonly PaymentCredentialActionOverview[] = [],
  type?: EPaymentCredentialType,
) => catalogue.find(({ credentialType }) => credentialType === type)

export type Way = Extract<
  EPaymentCredentialActions,
  'AddPaymentCredential' | 'UploadDocuments' | 'AutomaticSystemVerification'
>

/** The allowed ways to do one thing: by hand, or with the bank's consent where the operator offers that. */
export const listWays = (
  byHand: Exclude<Way, 'AutomaticSystemVerification'>,
  allowedActions: readonly EPaymentCredentialActions[] = [],
  hasBankConsent = false,
) =>
  allowedActions.filter(
    (action): action is Way => action === byHand || (action === 'AutomaticSystemVerification' && hasBankConsent),
  )

/** The credentials by type; a type without one is there if the player can add one. */
export const groupCredentials = (
  credentials: readonly PaymentCredentialItem[],
  catalogue: readonly PaymentCredentialActionOverview[],
  hasBankConsent?: boolean,
) =>
  listedTypes
    .map(type => ({
      type,
      credentials: credentials.filter(({ credentialType }) => credentialType === type),
      waysToAdd: listWays('AddPaymentCredential', findActions(catalogue, type)?.allowedActions, hasBankConsent),
    }))
    .filter(group => group.credentials.length || group.waysToAdd.length)

/** How many documents a credential can still take; where no limit is named, the back end decides on each. */
export const countFreeSlots = (
  { nbOfAllowedDocuments }: Pick<PaymentCredentialActionOverview, 'nbOfAllowedDocuments'> = {},
  { verificationDocumentCount = 0 }: Pick<PaymentCredentialItem, 'verificationDocumentCount'> = {},
) => (nbOfAllowedDocuments === undefined ? 1 : Math.max(nbOfAllowedDocuments - verificationDocumentCount, 0))

const simplify = (identifier: string) => identifier.replaceAll(/[\s-]/g, '').toLowerCase()

/** Whether a credential is that which was typed. The back end writes identifiers in its own way, and may hide a part. */
export function isSameIdentifier(identifier = '', typed: string) {
  const known = simplify(typed)
  const [start = '', ...rest] = simplify(identifier).split(/[*•●]+/)
  return rest.length ? known.startsWith(start) && known.endsWith(rest.at(-1)!) : known === start
}

/** What is wrong with the identifier of a new credential. */
export function findIdentifierFault(identifierType: EPaymentCredentialIdentifierType | undefined, identifier: string) {
  switch (identifierType) {
    case 'Iban':
      return findIbanFault(identifier)
    case 'WalletEmail':
      if (!identifier) return 'common.validation.email.required'
      return validationRules.emailValid.test(identifier) ? undefined : 'common.validation.email.valid'
    case 'WalletId':
      return identifier ? undefined : 'common.validation.walletId.required'
    case 'CardNumber':
      return identifier ? undefined : 'common.validation.cardNumber.required'
    default:
      return undefined
  }
}
