import { useNavigation } from '@react-navigation/native'
import { useLicence } from '@/core/settings/useLicence'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useCanStartCheckinVerification } from '@/store/api/verifications'
import type { CurrentIdentityVerification } from '@/store/operations/verifications'
import { ScanCard } from './ScanCard'

type CheckinVerificationCardProps = { identityVerification: CurrentIdentityVerification }

export function CheckinVerificationCard({ identityVerification }: CheckinVerificationCardProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { prefersBelgianDocuments } = useLicence()
  const { data, refetch } = useCanStartCheckinVerification()

  const { run: start, isRunning } = useWrite({
    changes: ['identity'],
    async run() {
      // A refusal may have ended by now.
      const answer = data?.canStart ? { data } : await refetch({ cancelRefetch: false })
      if (!answer.data?.canStart) throw answer.data
    },
    onSuccessInFront: () => navigation.navigate('CheckinVerification'),
    toastId: 'CanNotStartCheckinVerificationToast',
    refusal: {
      group: 'profile.verifications.identity.canNotStartCheckinVerificationReason',
      general: 'profile.verifications.identity.canNotStartCheckinVerificationReason.none',
    },
  })

  return (
    <ScanCard
      provider="checkin"
      identityVerification={identityVerification}
      body={
        prefersBelgianDocuments
          ? t('profile.verifications.identity.checkinCardBodyBGC')
          : t('profile.verifications.identity.checkinCardBody')
      }
      buttons={[
        t('profile.verifications.identity.checkinOpenIdScanButton'),
        t('profile.verifications.identity.checkinOpenIdScanAgainButton'),
      ]}
      isBusy={isRunning}
      onStart={start}
    />
  )
}
