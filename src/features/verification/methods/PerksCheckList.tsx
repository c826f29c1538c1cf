import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'

type PerksCheckListProps = {
  /** Each text must be unique, because it is also the key of its row. */
  perks: readonly string[]
  iconSource?: IconSource
  style?: StyleProp<ViewStyle>
}

/** What speaks for a way to verify. */
export const PerksCheckList = ({ perks, iconSource = IconSource.Check, style }: PerksCheckListProps) => (
  <View style={[styles.list, style]}>
    {perks.map(perk => (
      <View key={perk} style={styles.row}>
        <IconSvg source={iconSource} />
        <Typography.Display6>{perk}</Typography.Display6>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  list: { alignSelf: 'center', gap: gridSize() },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize(1.5) },
}))
