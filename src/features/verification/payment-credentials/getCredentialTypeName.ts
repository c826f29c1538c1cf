import { uncapitalize } from '@/core/base/format/uncapitalize'
import { translate } from '@/i18n/useTranslation'
import type { EPaymentCredentialType } from '@/store/enums'

/** A type within a sentence, such as "bank account". */
export const getCredentialTypeName = (type: EPaymentCredentialType) =>
  translate(`common.paymentCredentialType.${uncapitalize(type)}`)
