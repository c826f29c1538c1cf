import { BulletList } from '@/design-system/components/BulletList'
import { Note } from '@/design-system/components/Note'
import { useTranslation } from '@/i18n/useTranslation'

type MicroblinkPhaseNoteProps = { variant: 'warning' | 'error'; lines: string[] }

/** Why a scan came to nothing. */
export function MicroblinkPhaseNote({ variant, lines }: MicroblinkPhaseNoteProps) {
  const { t } = useTranslation()
  const hasList = lines.length > 1
  return (
    <Note
      variant={variant}
      title={t('profile.verifications.identity.microblinkVerification.phase.noteTitle')}
      description={hasList ? undefined : lines[0]}
    >
      {hasList && <BulletList items={lines} typeStyle="subtitle1" />}
    </Note>
  )
}
