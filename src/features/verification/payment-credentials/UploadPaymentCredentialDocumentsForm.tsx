import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { FilePicker } from '@/common/files/FilePicker'
import { FilePickerStatus } from '@/common/files/FilePickerStatus'
import { Button } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import type { PaymentCredentialActionOverview, PaymentCredentialItem } from '@/store/operations/payment-credentials'
import { DocumentsUsedUpNote } from '../upload/DocumentsUsedUpNote'
import { countFreeSlots } from './credentialRules'
import { PaymentCredentialCard } from './PaymentCredentialCard'
import { SubmissionGuidelines } from './SubmissionGuidelines'
import { usePaymentCredentialDocumentsForm } from './usePaymentCredentialDocumentsForm'

type UploadPaymentCredentialDocumentsFormProps = {
  paymentCredential: PaymentCredentialItem
  actionOverview?: PaymentCredentialActionOverview
}

/** Proves that a credential is the player's, by as many documents as its type takes. */
export function UploadPaymentCredentialDocumentsForm({
  paymentCredential,
  actionOverview,
}: UploadPaymentCredentialDocumentsFormProps) {
  const { t } = useTranslation()
  const freeSlots = countFreeSlots(actionOverview, paymentCredential)
  const { slots, setFile, submit, isUploading } = usePaymentCredentialDocumentsForm(freeSlots)
  const uploaded = paymentCredential.verificationDocuments?.documentItems ?? []

  return (
    <>
      <PaymentCredentialCard hideActions paymentCredential={paymentCredential} />
      <Card enableGutters contentContainerStyle={styles.card}>
        <Card.Title style={styles.title}>
          {t('profile.verifications.paymentCredentials.uploadDocuments.cardTitle')}
        </Card.Title>
        {freeSlots > 0 && <SubmissionGuidelines type={paymentCredential.credentialType} />}
        {uploaded.length > 0 && (
          <View style={styles.uploaded}>
            {uploaded.map(({ id, fileName }) => (
              <FilePickerStatus key={id} fileName={fileName} />
            ))}
          </View>
        )}
        {freeSlots > 0 ? (
          <>
            {slots.map((file, slot) => (
              <FilePicker
                key={slot}
                title={t('profile.verifications.paymentCredentials.uploadDocuments.uploadVerificationDocument')}
                value={file}
                disabled={isUploading}
                onPickedFile={picked => setFile(slot, picked)}
              />
            ))}
            <Button
              title={t('profile.verifications.paymentCredentials.uploadDocuments.confirmButton')}
              loading={isUploading}
              disabled={!slots.some(file => file)}
              onPress={() => submit()}
            />
          </>
        ) : (
          <DocumentsUsedUpNote />
        )}
      </Card>
    </>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize(2) },
  title: { marginBottom: 0 },
  // The last row brings room of its own.
  uploaded: { marginBottom: -gridSize(2) },
}))
