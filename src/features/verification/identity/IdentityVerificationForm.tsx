import { startOfDay } from 'date-fns/startOfDay'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useNow } from '@/base/time/useNow'
import { FilePicker } from '@/common/files/FilePicker'
import { DatePickerInput } from '@/common/forms/DatePickerInput'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { FormError } from '@/design-system/components/FormError'
import { TextInput } from '@/design-system/components/TextInput'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserVerifications } from '@/store/operations/verifications'
import { getOtherSide, useIsIdentitySent, useMissingPhoto } from './missingPhoto'
import { useIdentityDocument } from './useIdentityDocument'
import { useIdentityVerificationForm } from './useIdentityVerificationForm'

type IdentityVerificationFormProps = { identityVerification: NonNullable<UserVerifications['identity']> }

/** Proves the identity by photos of the document that the staff looks at. */
export function IdentityVerificationForm({ identityVerification }: IdentityVerificationFormProps) {
  const { t } = useTranslation()
  const today = startOfDay(useNow())
  const { status, identity } = identityVerification
  const { number, expiresOn } = useIdentityDocument(identity)
  const missing = useMissingPhoto(status)
  const { form, hasNews, isUploading, errorMessage, forgetRefusal } = useIdentityVerificationForm({
    expiresOn,
    missing,
    status,
  })
  const { onChangeText: _, value, ...date } = form.getFieldProps('expirationDate')
  const isLocked = useIsIdentitySent(identityVerification) && !isUploading

  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <View>
        <TextInput
          label={t('profile.verifications.identity.identificationNumberTextInputLabel')}
          value={number}
          disabled
        />
        <DatePickerInput
          {...date}
          required
          label={t('profile.verifications.identity.expirationDateTextInputLabel')}
          placeholder={t('profile.verifications.identity.expirationDateTextInputPlaceholder')}
          value={value ?? (isLocked || missing ? expiresOn : undefined)}
          minimumDate={today}
          disabled={isLocked || isUploading}
          onValueChange={picked => form.setFieldValue('expirationDate', picked)}
        />
      </View>
      <Typography.Display6>{t('profile.verifications.identity.informationText')}</Typography.Display6>
      {(['idFront', 'idBack'] as const).map(side => {
        const title = t(`profile.verifications.identity.${side}FilePickerTitle`)
        const isSent = isLocked || (missing === getOtherSide(side) && !isUploading)
        return (
          <FilePicker
            key={side}
            title={title}
            caption={t('common.filePicker.browseFiles')}
            value={isSent ? { name: title, mimeType: 'image/png', content: '' } : form.values[side]}
            disabled={isSent || isUploading}
            onPickedFile={file => {
              form.setFieldValue(side, file)
              forgetRefusal()
            }}
          />
        )
      })}
      <FormError style={styles.error}>{errorMessage}</FormError>
      {!isLocked && (
        <Button
          title={t('profile.verifications.identity.updateButton')}
          loading={isUploading}
          disabled={!hasNews}
          onPress={form.handleSubmit}
        />
      )}
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize(2) },
  error: { marginBottom: 0 },
}))
