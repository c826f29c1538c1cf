import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

export function UploadIdentityVerificationDocumentsCard() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <Card.Title style={styles.title}>
        {t('profile.verifications.identity.uploadIdentityVerificationDocumentsCardTitle')}
      </Card.Title>
      <IconSvg source={IconSource.IdentificationCard} size={80} style={styles.picture} />
      <Typography.Display6>
        {t('profile.verifications.identity.uploadIdentityVerificationDocumentsCardBody')}
      </Typography.Display6>
      <Button
        title={t('profile.verifications.identity.uploadIdentityVerificationDocumentsCardButton')}
        onPress={() => navigation.navigate('UploadIdentityVerificationDocuments')}
      />
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize(2) },
  title: { marginBottom: 0 },
  picture: { alignSelf: 'center' },
}))
