import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Modal } from '@/common/sheets/Modal'
import { useWebsiteAssets } from '@/core/contentful/useWebsiteAssets'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useTranslation } from '@/i18n/useTranslation'
import { useVerifyWithBank } from './useVerifyWithBank'

const bodies = {
  verified: 'modals.bankAcountVerificationWithBankStatus.successBody',
  refused: 'modals.bankAcountVerificationWithBankStatus.truelayerErrorBody',
  noConsent: 'modals.bankAcountVerificationWithBankStatus.verificationFailedErrorBody',
  notBegun: 'modals.bankAcountVerificationWithBankStatus.notBegunErrorBody',
} as const

/** Completes the verification of the player's accounts after the visit to the bank, and tells the outcome. */
export function BankAccountVerificationWithBankStatusModal() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const outcome = useVerifyWithBank(useParams('BankAccountVerificationWithBankStatus') ?? {})
  const { bankAccountVerificationSuccess, bankAccountVerificationFailed } = useWebsiteAssets()
  if (outcome === 'checking') {
    return (
      <View style={styles.screen}>
        <ActivityIndicator />
      </View>
    )
  }
  if (outcome === 'unknown') return <Modal body={t('common.outcomeUnknownMessage')} dismiss={close} />

  const isVerified = outcome === 'verified'
  const uri = (isVerified ? bankAccountVerificationSuccess : bankAccountVerificationFailed)?.url
  const isAnimation = uri?.endsWith('.lottie')
  return (
    <Modal
      title={
        isVerified
          ? t('modals.bankAcountVerificationWithBankStatus.successTitle')
          : t('modals.bankAcountVerificationWithBankStatus.errorTitle')
      }
      body={t(bodies[outcome])}
      image={uri && !isAnimation ? { uri } : undefined}
      lottie={uri && isAnimation ? { uri } : undefined}
      dismiss={close}
    />
  )
}

const styles = StyleSheet.create(({ color }) => ({ screen: { flex: 1, backgroundColor: color.surface.root } }))
