import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { EVerificationStatus } from '@/base/enums'
import { FilePicker } from '@/common/files/FilePicker'
import { Button } from '@/design-system/atoms/Button'
import { FormError } from '@/design-system/components/FormError'
import { useTranslation } from '@/i18n/useTranslation'
import type { useDocument } from './useDocument'

type DocumentFormProps = {
  /** Whose texts the field and the button bear. */
  texts: 'address' | 'bankAccount' | 'financial' | 'wallet'
  document: ReturnType<typeof useDocument>
  /** Shows that a document is there already, and takes no other. */
  isLocked?: boolean
  status?: EVerificationStatus
}

/** The field for a document with what is wrong with it, and the button that sends it. */
export function DocumentForm({ texts, document, isLocked = false, status }: DocumentFormProps) {
  const { t } = useTranslation()
  const { file, pick, submit, isUploading, errorMessage } = document
  const title = t(`profile.verifications.${texts}.filePickerTitle`)

  return (
    <View style={styles.form}>
      <FilePicker
        title={title}
        caption={t('common.filePicker.browseFiles')}
        value={isLocked ? { name: title, mimeType: 'image/png', content: '' } : file}
        status={status}
        disabled={isLocked || isUploading}
        onPickedFile={pick}
      />
      <FormError style={styles.error}>{errorMessage}</FormError>
      {!isLocked && (
        <Button
          title={t(`profile.verifications.${texts}.updateButton`)}
          loading={isUploading}
          disabled={!file}
          onPress={() => submit()}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  form: { gap: gridSize(2) },
  error: { marginBottom: 0 },
}))
