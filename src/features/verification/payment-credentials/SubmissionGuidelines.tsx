import type { EPaymentCredentialType } from '@/base/enums'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { Note } from '@/design-system/components/Note'
import { findTextGroup, findTextKey, useTranslation } from '@/i18n/useTranslation'

/** What a document must show. Each licence has its own texts, and none for some types. */
export function SubmissionGuidelines({ type }: { type: EPaymentCredentialType }) {
  const { t } = useTranslation()
  const group = findTextGroup(
    'profile.verifications.paymentCredentials.uploadDocuments.submissionGuidelinesNoteDescription',
    useConfigurationSettings()?.regulatorSettings.regulator,
  )
  const key = group && findTextKey(group, type)
  const description = key && t(key)
  if (!description) return null
  return (
    <Note
      variant="info"
      title={t('profile.verifications.paymentCredentials.uploadDocuments.submissionGuidelinesNoteTitle')}
      titleNumberOfLines={2}
      description={description}
    />
  )
}
