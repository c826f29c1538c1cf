import { View, type ViewProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { Typography } from '@/design-system/atoms/Typography'
import type { TypeStyle, TypeStyleName } from '@/theme'

type BulletListProps = ViewProps & {
  /** Texts that differ from one another. */
  items: readonly string[]
  ordered?: boolean
  bullet?: string
  typeStyle: TypeStyleName
}

export function BulletList({ items, ordered = false, bullet, typeStyle, ...rest }: BulletListProps) {
  return (
    <View {...rest}>
      {items.map((item, index) => (
        <Item key={item} bullet={ordered ? `${index + 1}.` : bullet} typeStyle={typeStyle}>
          {item}
        </Item>
      ))}
    </View>
  )
}

function Item({ children, bullet, typeStyle }: { children: string } & Pick<BulletListProps, 'bullet' | 'typeStyle'>) {
  const Text = Typography[capitalize(typeStyle) as TypeStyle]
  return (
    <View style={styles.item}>
      <Text style={styles.bullet}>{bullet || '-'}</Text>
      <Text style={styles.text}>{children}</Text>
    </View>
  )
}

BulletList.Item = Item

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  item: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: gridSize(0.5) },
  bullet: { marginRight: gridSize() },
  text: { flex: 1, textAlignVertical: 'center' },
}))
