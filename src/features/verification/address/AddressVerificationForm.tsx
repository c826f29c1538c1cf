import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { getRegionNames } from '@/platform/regionNames'
import { DocumentForm } from '../upload/DocumentForm'
import { isUploadLocked } from '../upload/isUploadLocked'
import { useDocument } from '../upload/useDocument'
import type { DomicileVerification } from './DomicileVerification'

/** Proves the address by a document that the staff looks at. */
export function AddressVerificationForm({ domicile, status }: DomicileVerification) {
  const { t } = useTranslation()
  const { code } = useLocale()
  const document = useDocument({
    proof: { fileType: 'Domicile' },
    success: t('profile.verifications.address.uploadVerificationFileSuccessMessage'),
  })
  const { street, houseNumber, box, postalCode, city, countryCode } = domicile
  const lines = [
    [street, houseNumber, box].filter(Boolean).join(' '),
    [postalCode, city].filter(Boolean).join(' '),
    countryCode && getRegionNames(code)(countryCode),
  ].filter(line => !!line)

  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <View>
        <Typography.Display6 style={styles.label}>
          {t('profile.verifications.address.addressLabel')}
        </Typography.Display6>
        {lines.map(line => (
          <Typography.Display6 key={line} style={styles.line}>
            {line}
          </Typography.Display6>
        ))}
      </View>
      <Typography.Display6>{t('profile.verifications.address.informationText')}</Typography.Display6>
      <DocumentForm texts="address" document={document} isLocked={isUploadLocked(status)} />
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize(2) },
  label: { marginBottom: gridSize(0.5), fontWeight: 'bold' },
  line: { fontStyle: 'italic' },
}))
