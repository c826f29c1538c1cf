import { StyleSheet } from 'react-native-unistyles'
import { useWrite } from '@/core/writing/useWrite'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { Note } from '@/design-system/components/Note'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { useSendConfirmEmailHook } from '@/store/api/account'

/** Asks a player to confirm the e-mail address, and sends the message for it once more. */
export function EmailVerificationNote({ email }: { email: string }) {
  const { t } = useTranslation()
  const send = useSendConfirmEmailHook()
  const { run, isRunning } = useWrite({
    changes: ['emailConfirmation'],
    run: () => send(),
    toastId: 'SendVerificationEmailToast',
    success: t('profile.personalInfo.resendVerificationEmailSuccessMessage'),
    refusal: { general: 'profile.personalInfo.resendVerificationEmailErrorMessage' },
  })

  return (
    <Note variant="error" title={t('profile.personalInfo.emailVerificationNoteTitle')}>
      <Typography.Subtitle1 style={styles.text}>
        <TaggedText
          textKey="profile.personalInfo.emailVerificationNoteBody"
          values={{ email }}
          tags={{ 0: text => <Typography.Subtitle1 style={[styles.text, styles.bold]}>{text}</Typography.Subtitle1> }}
        />
      </Typography.Subtitle1>
      <Button
        mini
        type="secondary"
        color="error"
        title={t('profile.personalInfo.resendVerificationEmailButton')}
        style={{ alignSelf: 'flex-start' }}
        loading={isRunning}
        onPress={() => run()}
      />
    </Note>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  text: { color: color.text['error-secondary'] },
  bold: { fontWeight: 'bold' },
}))
