import { StyleSheet } from 'react-native-unistyles'
import type { EIdVerificationProvider } from '@/base/enums'
import { CameraPermissionAlert } from '@/common/files/CameraPermissionAlert'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { Note } from '@/design-system/components/Note'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { CurrentIdentityVerification } from '@/store/operations/verifications'
import { useIdentityDocument } from './useIdentityDocument'

type ScanCardProps = {
  provider: EIdVerificationProvider
  identityVerification: CurrentIdentityVerification
  body: string
  /** What the button says, at first and once the identity is verified. */
  buttons: [first: string, again: string]
  isBusy?: boolean
  /** Runs once the camera may be used. */
  onStart: () => unknown
}

const notes = { Verified: 'success', Declined: 'error', WaitingForApproval: 'info' } as const
const hasNote = (status?: string): status is keyof typeof notes => !!status && status in notes

/** The way to verify that reads the identity document with the camera. */
export function ScanCard({ provider, identityVerification, body, buttons, isBusy, onStart }: ScanCardProps) {
  const { t } = useTranslation()
  const { status, identity } = identityVerification
  const { isExpired } = useIdentityDocument(identity)
  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <Card.Title style={styles.title}>{t(`profile.verifications.identity.${provider}CardTitle`)}</Card.Title>
      <IconSvg source={IconSource.IdScan} size={80} style={styles.picture} />
      <Typography.Display6>{body}</Typography.Display6>
      {hasNote(status) && !(isExpired && status === 'Verified') && (
        <Note
          variant={notes[status]}
          description={t(`profile.verifications.identity.${provider}${status}NoteDescription`)}
        />
      )}
      {status !== 'WaitingForApproval' && (
        <CameraPermissionAlert
          onPermissionGranted={onStart}
          render={({ onSubmit }) => (
            <Button title={buttons[status === 'Verified' ? 1 : 0]} loading={isBusy} onPress={() => onSubmit()} />
          )}
        />
      )}
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize(2) },
  title: { marginBottom: 0 },
  picture: { alignSelf: 'center' },
}))
