import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { formatDateTime } from '@/base/format/formatDateTime'
import { Typography } from '@/design-system/atoms/Typography'
import { useLocale } from '@/i18n/useLocale'

/** A contract's name, and when it was last signed. */
export function ContractHeading({ name, signDate }: { name: string; signDate?: number }) {
  const { code } = useLocale()
  return (
    <View style={styles.heading}>
      <Typography.Display5 role="heading" numberOfLines={2} style={styles.name}>
        {name}
      </Typography.Display5>
      {!!signDate && (
        <Typography.Subtitle1 type="secondary" numberOfLines={1}>
          {formatDateTime(signDate * 1000, code)}
        </Typography.Subtitle1>
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: gridSize(2) },
  name: { flex: 1, fontWeight: 'bold' },
}))
