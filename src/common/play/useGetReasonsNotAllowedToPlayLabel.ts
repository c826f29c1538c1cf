import type { EReasonNotAllowedToPlay } from '@/base/enums'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import { joinWithAnd } from '@/i18n/joinWithAnd'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'

/** Turns reasons into one clause that continues a sentence after "because". */
export function useGetReasonsNotAllowedToPlayLabel() {
  const { t } = useTranslation()
  const name = useConfigurationSettings()?.regulatorSettings.regulator
  const { exclusionRegister: register = '' } = useLicence()
  const regulator = t(findTextKey('common.regulatorName', name) ?? 'common.regulator')

  return (reasons?: readonly EReasonNotAllowedToPlay[] | null) => {
    const keys = (reasons ?? []).map(reason => findTextKey('common.reasonNotAllowedToPlay', reason))
    const labels = keys.flatMap(key => (key ? t(key, { regulator, register }).trim() : []))
    return joinWithAnd(labels) || t('common.reasonNotAllowedToPlay.unknownReason')
  }
}
