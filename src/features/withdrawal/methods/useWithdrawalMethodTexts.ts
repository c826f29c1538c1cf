import { format } from '@/base/format/format'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { findTextGroup, useTranslation } from '@/i18n/useTranslation'
import type { WithdrawalMethod } from './findMethod'

/** What a way out is called, and what a player should know of it; many need no explanation. */
export function useWithdrawalMethodTexts({ method, maximumInstantAmount = 0 }: WithdrawalMethod = {}) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const group = findTextGroup('profile.withdraw.withdrawalMethod', method)
  if (!group) return { title: method ?? '', description: '' }
  return {
    title: t(`${group}.title`),
    description: t(`${group}.description`, { maximumInstantAmount: format(maximumInstantAmount, appLanguage) }),
  }
}
