import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Tag, type TagProps } from '@/design-system/atoms/Tag'

export type TagGroupItem = Pick<TagProps, 'label' | 'iconLeft' | 'iconRight' | 'imageLeft' | 'imageRight'> & {
  id: string
}

type TagGroupProps = {
  items: readonly TagGroupItem[]
  selectionMode?: 'multiple' | 'single' | 'none'
  selectedIds?: readonly string[]
  disabledIds?: readonly string[]
  disallowEmptySelection?: boolean
  onSelectionChange?: (ids: string[]) => void
  style?: StyleProp<ViewStyle>
}

export function TagGroup({
  items,
  selectionMode = 'multiple',
  selectedIds = [],
  disabledIds = [],
  disallowEmptySelection = false,
  onSelectionChange,
  style,
}: TagGroupProps) {
  if (!items.length) return null

  function toggle(id: string) {
    if (!selectedIds.includes(id)) return onSelectionChange?.(selectionMode === 'single' ? [id] : [...selectedIds, id])
    const others = selectedIds.filter(selectedId => selectedId !== id)
    if (others.length || !disallowEmptySelection) onSelectionChange?.(others)
  }

  return (
    <View style={[styles.group, style]}>
      {items.map(({ id, ...tag }) => (
        <Tag
          {...tag}
          key={id}
          selected={selectionMode !== 'none' && selectedIds.includes(id)}
          disabled={disabledIds.includes(id)}
          {...(selectionMode === 'single' ? { hitSlop: aroundChoice, style: styles.choice } : { hitSlop: 2 })}
          onPress={selectionMode === 'none' ? undefined : () => toggle(id)}
        />
      ))}
    </View>
  )
}

/** The few tags of a single choice stand on one line, with room for fingers above and below. */
const aroundChoice = { top: 10, bottom: 10, left: 2, right: 2 }

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  choice: { justifyContent: 'center', minWidth: gridSize(5) },
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: gridSize(0.5) },
}))
