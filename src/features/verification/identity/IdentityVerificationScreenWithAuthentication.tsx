import { useState } from 'react'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { joinReads } from '@/core/reading/joinReads'
import { mapRead } from '@/core/reading/mapRead'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetCurrentIdentityVerification } from '@/store/api/verifications'
import { VerificationsMethodsToggle } from '../methods/VerificationsMethodsToggle'
import { RefreshablePage } from '../RefreshablePage'
import { IdentityVerificationOptions } from './IdentityVerificationOptions'
import { IdentityVerificationStatus } from './IdentityVerificationStatus'
import { useIsIdentitySent } from './missingPhoto'

export const IdentityVerificationScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <IdentityVerificationScreen />
  </UserAuthenticationWrapper>
)

function IdentityVerificationScreen() {
  const { t } = useTranslation()
  const [isExpanded, setIsExpanded] = useState(false)
  const verification = useGetCurrentIdentityVerification()
  // Nothing is asked of the player then, but a new document may still be sent.
  const isDone = useIsIdentitySent(verification.data)
  // The ways to verify depend on the settings.
  const read = joinReads({ verification, settings: useConfigurationSettingsRead() })
  return (
    <RefreshablePage refetch={verification.refetch}>
      <ReadContent
        read={mapRead(read, ({ verification }) => (verification.identity ? verification : null))}
        loader={<ActivityIndicator />}
        empty={
          <EmptyState
            title={t('profile.verifications.identity.verificationEmptyStateTitle')}
            icon={IconSource.CheckCircle}
          />
        }
      >
        {identityVerification => (
          <>
            <IdentityVerificationStatus identityVerification={identityVerification} />
            {isDone && (
              <VerificationsMethodsToggle isExpanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)} />
            )}
            {(!isDone || isExpanded) && <IdentityVerificationOptions identityVerification={identityVerification} />}
          </>
        )}
      </ReadContent>
    </RefreshablePage>
  )
}
