import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Divider } from '@/design-system/atoms/Divider'
import { Typography } from '@/design-system/atoms/Typography'
import { Pill } from '@/design-system/components/Pill'
import { useTranslation } from '@/i18n/useTranslation'

/** Stands between two sides, with the time at which they meet. */
export function SportEventCardDivider({ time }: { time?: string }) {
  const { t } = useTranslation()
  return (
    <SportEventCardLines>
      {time ? (
        // The press belongs to the card.
        <Pill disabled selected role="none" label={time} />
      ) : (
        <Typography.Subtitle2>{t('actionSheets.sportEvents.vsLabel')}</Typography.Subtitle2>
      )}
    </SportEventCardLines>
  )
}

export const SportEventCardLines = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <Divider style={styles.line} />
    {children}
    <Divider style={styles.line} />
  </View>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: gridSize(1.5) },
  line: { flex: 1 },
}))
