import { format } from '@/core/base/format/format'
import { uncapitalize } from '@/core/base/format/uncapitalize'
import { useAppLanguage } from '@/core/base/language/useAppLanguage'
import { Link } from '@/design-system/components/Link'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { leaveDepositFor } from '../leaveDepositFor'
import type { AmountFault } from './depositRules'

/** What is wrong with an amount, for use within a text. */
export function DepositAmountFaultText({ fault }: { fault: AmountFault }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  if (fault.rule === 'required') return t('profile.deposit.amountValidation.required')

  const period = 'period' in fault && fault.period ? t(`common.period.${uncapitalize(fault.period)}`) : ''
  const values = { amount: format(fault.bound, appLanguage), period }
  if (fault.rule !== 'depositLimit') return t(`profile.deposit.amountValidation.${fault.rule}`, values)
  return (
    <TaggedText
      textKey="profile.deposit.amountValidation.depositLimit"
      values={values}
      tags={{
        a: text => (
          <Link typeStyle="subtitle1" onPress={() => leaveDepositFor('DepositLimits')}>
            {text}
          </Link>
        ),
      }}
    />
  )
}
