import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'

/** What a player must know of a transfer by hand. */
export function TransferNotes() {
  const { t } = useTranslation()
  return (
    <View style={styles.column}>
      <Typography.Subtitle1 type="secondary" style={styles.bold}>
        {t('profile.deposit.spainStaticBankTransfer.noteTitle')}
      </Typography.Subtitle1>
      <TransferNote icon={IconSource.UserList}>
        <TaggedText textKey="profile.deposit.spainStaticBankTransfer.noteUsername" tags={{ b: toBold }} />
      </TransferNote>
      <TransferNote icon={IconSource.MoneyWavy}>
        <TaggedText textKey="profile.deposit.spainStaticBankTransfer.noteMinimumAmount" tags={{ b: toBold }} />
      </TransferNote>
      <TransferNote icon={IconSource.Timer}>{t('profile.deposit.spainStaticBankTransfer.noteNotInstant')}</TransferNote>
      <TransferNote icon={IconSource.CalendarDots}>
        {t('profile.deposit.spainStaticBankTransfer.noteWeekends')}
      </TransferNote>
      <TransferNote icon={IconSource.Warning}>
        {t('profile.deposit.spainStaticBankTransfer.noteOwnAccount')}
      </TransferNote>
    </View>
  )
}

const toBold = (text: string) => (
  <Typography.Subtitle1 type="secondary" style={styles.bold}>
    {text}
  </Typography.Subtitle1>
)

const TransferNote = ({ icon, children }: { icon: IconSource; children: ReactNode }) => (
  <View style={styles.note}>
    <IconSvg source={icon} />
    <Typography.Subtitle1 type="secondary" style={styles.text}>
      {children}
    </Typography.Subtitle1>
  </View>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { gap: gridSize(2) },
  bold: { fontWeight: 'bold' },
  note: { flexDirection: 'row', alignItems: 'center', gap: gridSize(2) },
  text: { flex: 1 },
}))
