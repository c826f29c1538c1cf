import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { ELogoutMethod } from '@/base/enums'
import { lottieNeedsConsents } from '@/common/assets'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { ReloadBoundary } from '@/common/reads/ReloadBoundary'
import { Modal } from '@/common/sheets/Modal'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { useBlockAndroidHardwareBackPress } from '@/core/screens/useBlockAndroidHardwareBackPress'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useLogout } from '@/core/session/useLogout'
import { useTranslation } from '@/i18n/useTranslation'
import { NeedsConsentModalContentV2 } from './NeedsConsentModalContentV2'
import { endCondition } from './useEndCondition'

/** Asks for the consent without which the back end refuses everything. A player who gives none is logged out. */
export function NeedsConsentModal() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { close } = useOwnScreen()
  const { fullLogout } = useLogout()
  const tenantName = useConfiguration().data?.title ?? ''
  useBlockAndroidHardwareBackPress()

  // The condition ends when this screen closes, but not while a contract is open above it.
  useEffect(() => navigation.addListener('beforeRemove', () => endCondition('NeedsConsent')), [navigation])

  function refuse() {
    void fullLogout(ELogoutMethod.UserAction)
    close()
  }

  return (
    <Modal
      title={t('modals.needsConsent.title')}
      body={t('modals.needsConsent.informationText', { tenantName })}
      lottie={lottieNeedsConsents}
      dismiss={refuse}
    >
      {/* Its frame stays, and with it the way out. */}
      <ReloadBoundary renderFailure={reload => <ErrorStateActions reload={reload} />}>
        <NeedsConsentModalContentV2 onDismiss={refuse} />
      </ReloadBoundary>
    </Modal>
  )
}
