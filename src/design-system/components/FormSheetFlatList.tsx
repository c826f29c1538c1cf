import { type ComponentType, createElement, isValidElement, type ReactElement, type ReactNode, type Ref } from 'react'
import { FlatList, type FlatListProps, type ListRenderItemInfo, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { FormSheetSafeAreaView } from '@/design-system/atoms/FormSheetSafeAreaView'
import { FormSheetToastHost } from '@/design-system/toasts/FormSheetToastHost'

/** An element, or a component that is drawn without properties. */
type Part = ReactElement | ComponentType | null

type FormSheetFlatListProps<Item> = Omit<
  FlatListProps<Item>,
  'data' | 'renderItem' | 'ListHeaderComponent' | 'ListEmptyComponent' | 'ListFooterComponent'
> & {
  ref?: Ref<FlatList>
  data: readonly Item[]
  renderItem: (info: ListRenderItemInfo<Item>) => ReactNode
  background?: 'root' | 'main-primary'
  /** Stays at the top while the rows scroll. */
  stickyHeader?: Part
  ListHeaderComponent?: Part
  ListEmptyComponent?: Part
  ListFooterComponent?: Part
}

/** Stands for the list's own header among the rows, where a sticky one has taken its place. */
const HEADER_ROW = { key: 'list-header' }

const getIndexKey = (_row: unknown, index: number) => String(index)

const draw = (part: Part | undefined) => (!part || isValidElement(part) ? part : createElement(part as ComponentType))

/** The rows of a form sheet; it shows toasts inside the sheet. */
export function FormSheetFlatList<Item>({
  data,
  renderItem,
  keyExtractor = getIndexKey,
  background = 'root',
  stickyHeader,
  ListHeaderComponent,
  ListHeaderComponentStyle,
  ListEmptyComponent,
  ListFooterComponent,
  style,
  ...rest
}: FormSheetFlatListProps<Item>) {
  const { appearance } = useUnistyles().theme
  const { top, bottom } = useSafeAreaInsets()
  const { height } = useWindowDimensions()

  const hasHeaderRow = !!stickyHeader && !!ListHeaderComponent
  const rows: readonly (Item | typeof HEADER_ROW)[] = hasHeaderRow ? [HEADER_ROW, ...data] : data
  const toCallerIndex = (index: number) => (hasHeaderRow ? index - 1 : index)
  const header = draw(stickyHeader) ?? draw(ListHeaderComponent)
  const empty = ListEmptyComponent && <FormSheetSafeAreaView>{draw(ListEmptyComponent)}</FormSheetSafeAreaView>

  return (
    <>
      <FlatList<Item | typeof HEADER_ROW>
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        indicatorStyle={appearance === 'dark' ? 'white' : 'black'}
        {...(rest as Partial<FlatListProps<Item | typeof HEADER_ROW>>)}
        style={[styles[background], { maxHeight: height - top }, style]}
        data={rows}
        keyExtractor={(row, index) =>
          row === HEADER_ROW ? HEADER_ROW.key : keyExtractor(row as Item, toCallerIndex(index))
        }
        renderItem={({ item, index, separators }) => (
          <FormSheetSafeAreaView style={item === HEADER_ROW && ListHeaderComponentStyle}>
            {item === HEADER_ROW
              ? draw(ListHeaderComponent)
              : renderItem({ item: item as Item, index: toCallerIndex(index), separators })}
          </FormSheetSafeAreaView>
        )}
        stickyHeaderIndices={stickyHeader ? [0] : undefined}
        ListHeaderComponent={
          header && (
            <FormSheetSafeAreaView style={!stickyHeader && ListHeaderComponentStyle}>{header}</FormSheetSafeAreaView>
          )
        }
        ListEmptyComponent={empty}
        ListFooterComponent={
          <>
            {hasHeaderRow && !data.length && empty}
            {ListFooterComponent && <FormSheetSafeAreaView>{draw(ListFooterComponent)}</FormSheetSafeAreaView>}
            <View style={{ height: bottom }} />
          </>
        }
      />
      <FormSheetToastHost />
    </>
  )
}

const styles = StyleSheet.create(({ color: { surface } }) => ({
  root: { backgroundColor: surface.root },
  'main-primary': { backgroundColor: surface['main-primary'] },
}))
