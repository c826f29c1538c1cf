import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { joinReads } from '@/core/reading/joinReads'
import { mapRead } from '@/core/reading/mapRead'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetCurrentDomicileVerification } from '@/store/api/verifications'
import { RefreshablePage } from '../RefreshablePage'
import { VerificationStatusRow } from '../VerificationStatusRow'
import { AddressVerificationOptions } from './AddressVerificationOptions'
import { ItsmeDomicileVerified } from './ItsmeDomicileVerified'

export const AddressVerificationScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <AddressVerificationScreen />
  </UserAuthenticationWrapper>
)

function AddressVerificationScreen() {
  const { t } = useTranslation()
  const verification = useGetCurrentDomicileVerification()
  // The ways to prove an address depend on the settings.
  const read = joinReads({ verification, settings: useConfigurationSettingsRead() })
  return (
    <RefreshablePage refetch={verification.refetch}>
      <ReadContent
        read={mapRead(read, ({ verification: { domicile, status } }) => (domicile ? { domicile, status } : null))}
        loader={<ActivityIndicator />}
        empty={
          <EmptyState
            title={t('profile.verifications.address.verificationEmptyStateTitle')}
            icon={IconSource.CheckCircle}
          />
        }
      >
        {({ domicile, status }) => (
          <>
            <VerificationStatusRow label={t('profile.verifications.address.verificationStatusLabel')} status={status} />
            {status === 'VerifiedByItsMe' ? (
              <ItsmeDomicileVerified domicile={domicile} />
            ) : (
              <AddressVerificationOptions domicile={domicile} status={status} />
            )}
          </>
        )}
      </ReadContent>
    </RefreshablePage>
  )
}
