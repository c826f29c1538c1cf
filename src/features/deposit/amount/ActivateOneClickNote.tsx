import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { Note } from '@/design-system/components/Note'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import type { DepositVariant } from './DepositAmountSelection'

/** What a player accepts with one-click payments. Sheets have no other place that explains them. */
export function ActivateOneClickNote({ variant }: { variant: DepositVariant }) {
  const { t } = useTranslation()
  if (variant === 'default') {
    return (
      <Note
        variant="info"
        title={t('profile.deposit.activateOneClickNoteTitle')}
        description={t('profile.deposit.oneClickOwnAccountNoteBody')}
      />
    )
  }
  return (
    <Note variant="info">
      <Typography.Subtitle1 style={styles.text}>
        <TaggedText
          textKey="profile.deposit.oneClickNoteBody"
          tags={{ b: text => <Typography.Subtitle1 style={[styles.text, styles.bold]}>{text}</Typography.Subtitle1> }}
        />
      </Typography.Subtitle1>
    </Note>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  text: { color: color.text['info-secondary'] },
  bold: { fontWeight: 'bold' },
}))
