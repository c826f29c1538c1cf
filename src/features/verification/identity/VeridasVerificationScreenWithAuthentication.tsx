import { useRef, useState } from 'react'
import { createLogger } from '@/base/createLogger'
import { toScriptValue } from '@/base/pageValues'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { useProfile } from '@/core/account/useProfile'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useTranslation } from '@/i18n/useTranslation'
import {
  useProcessVeridasVerificationForVerificationHook,
  useUpdateVeridasAttemptLogStateHook,
} from '@/store/api/verifications'
import { readVeridasMessage } from './checkMessages'
import { IdentityCheckPage } from './IdentityCheckPage'
import { useCheckOutcome } from './useCheckOutcome'
import { useVeridasAccessToken } from './useVeridasAccessToken'

const logger = createLogger('🪪 VeridasVerification')

export const VeridasVerificationScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <VeridasVerificationScreen />
  </UserAuthenticationWrapper>
)

/** The page talks to its own window; this passes on what it says, and nothing that other origins do. */
const createRelay = (pageUrl: string) => `
  window.addEventListener('message', ({ origin, data }) => {
    if (origin !== ${toScriptValue(new URL(pageUrl).origin)} || !window.ReactNativeWebView || !data) return
    window.ReactNativeWebView.postMessage(typeof data === 'string' ? data : JSON.stringify(data))
  })
  true`

/** A player whose country cannot be read is checked all the same. */
function VeridasVerificationScreen() {
  const { data, isError } = useProfile()
  return data || isError ? <VeridasVerification countryCode={data?.domicile?.countryCode} /> : <ActivityIndicator />
}

function VeridasVerification({ countryCode }: { countryCode?: string }) {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { token, hasMaxAttemptsReached, hasTokenError, requestToken } = useVeridasAccessToken(countryCode)
  const process = useProcessVeridasVerificationForVerificationHook()
  const logAttempt = useUpdateVeridasAttemptLogStateHook()
  const [hasProcessingError, setHasProcessingError] = useState(false)
  /** What a page says after the end of its check no longer counts. */
  const hasEnded = useRef(false)

  const { run: processVerification, isRunning } = useCheckOutcome<string>({
    run: validationId => process({ validationId }),
    toastId: 'VeridasSuccessToast',
    success: t('profile.verifications.identity.veridasVerification.processVerificationSuccessMessage'),
    showRefusal: () => setHasProcessingError(true),
    onRefreshed: close,
  })

  async function fail(code: string, validationId?: string) {
    const description = t('profile.verifications.identity.veridasVerification.iframeError')
    useToasts.getState().show({ description }, { type: 'error', id: 'VeridasIframeErrorToast' })
    if (!validationId) return
    await logAttempt({ validationId, error: code, state: 'Failed' }).catch(() => {})
    close()
  }

  function handleMessage(text: string) {
    const validationId = token?.validationId
    try {
      const message = readVeridasMessage(text)
      if (!message || hasEnded.current) return
      hasEnded.current = !!validationId
      if (message.type === 'cancelled') close()
      else if (message.type === 'failed') void fail(message.code, validationId)
      // After a refusal that came while something lay over it, the page begins anew.
      else if (validationId) void processVerification(validationId).then(() => (hasEnded.current = false))
    } catch (error) {
      logger.error('Failed to parse Veridas message', error)
    }
  }

  async function beginAgain() {
    await requestToken()
    hasEnded.current = false
    setHasProcessingError(false)
  }

  if (hasMaxAttemptsReached) {
    return (
      <ErrorStateActions
        header={t('profile.verifications.identity.veridasVerification.maxAttemptsReachedTitle')}
        informationText={t('profile.verifications.identity.veridasVerification.maxAttemptsReachedDescription')}
        goBack={close}
      />
    )
  }
  if (hasTokenError || hasProcessingError) {
    const texts = hasTokenError ? 'tokenError' : 'processingError'
    return (
      <ErrorStateActions
        header={t(`profile.verifications.identity.veridasVerification.${texts}Title`)}
        informationText={t(`profile.verifications.identity.veridasVerification.${texts}Description`)}
        reload={beginAgain}
        goBack={close}
      />
    )
  }
  if (!token || isRunning) return <ActivityIndicator />
  return (
    <IdentityCheckPage
      source={{ uri: token.iframeUrl }}
      injectedJavaScriptBeforeContentLoaded={createRelay(token.iframeUrl)}
      onMessage={handleMessage}
    />
  )
}
