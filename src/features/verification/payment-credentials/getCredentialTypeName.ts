import type { EPaymentCredentialType } from '@/base/enums'
import { findTextKey, translate } from '@/i18n/useTranslation'

/** A type within a sentence, such as "bank account"; nothing for one that the app doesn't know. */
export function getCredentialTypeName(type?: EPaymentCredentialType) {
  const key = findTextKey('common.paymentCredentialType', type)
  return key ? translate(key) : ''
}
