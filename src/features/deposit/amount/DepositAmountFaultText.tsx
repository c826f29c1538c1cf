import { use } from 'react'
import { format } from '@/base/format/format'
import { uncapitalize } from '@/base/format/uncapitalize'
import { openFromSheet } from '@/core/links/openFromSheet'
import { IsFormError } from '@/design-system/components/FormError'
import { Link } from '@/design-system/components/Link'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import type { AmountFault } from './depositRules'

/** What is wrong with an amount, for use within a text. */
export function DepositAmountFaultText({ fault }: { fault: AmountFault }) {
  const { t, getPieces } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const period = 'period' in fault && fault.period ? t(`common.period.${uncapitalize(fault.period)}`) : ''
  const values = { amount: 'bound' in fault ? format(fault.bound, appLanguage) : '', period }
  const pieces = getPieces(`profile.deposit.amountValidation.${fault.rule}`, values)
  const text = pieces.map(piece => piece.text).join('')
  // Below a field it is announced by that.
  useAnnouncement(use(IsFormError) && text)
  if (fault.rule !== 'depositLimit') return text

  return (
    <TaggedText
      textKey="profile.deposit.amountValidation.depositLimit"
      values={values}
      tags={{
        a: text => (
          <Link typeStyle="subtitle1" onPress={() => openFromSheet('DepositLimits')}>
            {text}
          </Link>
        ),
      }}
    />
  )
}
