import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { withColon } from '@/base/format/withColon'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { copyText } from './copyText'

type TransferRowProps = {
  icon: IconSource
  label: string
  /** What the player must enter at the bank; a press copies it. */
  value?: string
  /** Takes the place of a value that is not there. */
  children?: ReactNode
}

export function TransferRow({ icon, label, value, children }: TransferRowProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { action } = useUnistyles().theme.color.icon
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <IconSvg source={icon} size={20} />
        <Typography.Display6 style={styles.bold}>{withColon(label, appLanguage)}</Typography.Display6>
      </View>
      {value ? (
        <Pressable
          role="button"
          accessibilityLabel={t('profile.deposit.spainStaticBankTransfer.copyButtonAccessibilityLabel', { label })}
          accessibilityValue={{ text: value }}
          onPress={() => void copyText(value)}
          style={styles.value}
        >
          <Typography.Display6 style={styles.text}>{value}</Typography.Display6>
          <IconSvg source={IconSource.Copy} color={action['tertiary-default']} style={styles.copy} />
        </Pressable>
      ) : (
        children
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { gap: gridSize(0.5) },
  label: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  bold: { flexShrink: 1, fontWeight: 'bold' },
  value: { flexDirection: 'row', alignItems: 'center', gap: gridSize(2) },
  text: { flex: 1 },
  copy: { margin: gridSize() },
}))
