import { View } from 'react-native'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { VerificationProgressStep, type VerificationProgressStepProps } from './VerificationProgressStep'

type VerificationProgressCardProps = { status: 'Declined' | 'WaitingForApproval'; submittedDate?: string }

/** What has become of the documents that were sent, and what comes next. */
export function VerificationProgressCard({ status, submittedDate }: VerificationProgressCardProps) {
  const { t } = useTranslation()
  const next: VerificationProgressStepProps[] =
    status === 'Declined'
      ? [
          {
            icon: IconSource.ExclamationMark,
            iconVariant: 'activeError',
            title: t('profile.verifications.identity.verificationDeclinedStepTitle'),
            subtitle: submittedDate,
            connectorVariant: 'muted',
          },
          {
            icon: IconSource.Scroll,
            iconVariant: 'inactive',
            title: t('profile.verifications.identity.resubmitDocumentsStepTitle'),
            subtitle: t('profile.verifications.identity.fixIssueStepSubtitle'),
          },
        ]
      : [
          {
            icon: IconSource.HourglassMedium,
            iconVariant: 'active',
            title: t('profile.verifications.identity.underReviewStepTitle'),
            subtitle: t('profile.verifications.identity.underReviewStepSubtitle'),
            connectorVariant: 'muted',
          },
          {
            icon: IconSource.UserCircleCheck,
            iconVariant: 'inactive',
            title: t('profile.verifications.identity.verifiedNoteTitle'),
          },
        ]

  return (
    <Card enableGutters>
      <Card.Title>{t('profile.verifications.identity.verificationStatusCardTitle')}</Card.Title>
      <View>
        <VerificationProgressStep
          icon={IconSource.Check}
          iconVariant="completed"
          title={t('profile.verifications.identity.documentsSubmittedStepTitle')}
          subtitle={submittedDate}
          connectorVariant="completed"
        />
        {next.map(step => (
          <VerificationProgressStep key={step.title} {...step} />
        ))}
      </View>
    </Card>
  )
}
