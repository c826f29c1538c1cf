import type { ReactElement, ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import type { ListRead } from '@/core/reading/ListRead'
import { toItems } from '@/core/reading/toItems'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { type Failure, ReadContent } from './ReadContent'

export type ListRows<Item> = {
  read: ListRead<Item>
  getId: (item: Item) => unknown
  renderItem: (item: Item) => ReactElement | null
  /** Stands for an entry on its way; without it one spinner stands for all. */
  placeholder?: ReactElement
  /** Says that the list is empty, by a text or an element. */
  empty: ReactNode
  failure?: Failure
  footer?: ReactNode
}

/** Entries may share an id, such as two equal wins in one second. */
function getRowKeys<Item>(items: readonly (Item | undefined)[], getId: (item: Item) => unknown) {
  const counts = new Map<string, number>()
  return items.map((item, index) => {
    const id = item === undefined ? `placeholder-${index}` : String(getId(item) ?? index)
    const count = counts.get(id) ?? 0
    counts.set(id, count + 1)
    return count ? `${id}-${count}` : id
  })
}

/** What any virtual list needs to show a read: its rows, their placeholders, the states without rows and the next page. */
export function useListRows<Item>({ read, getId, renderItem, placeholder, empty, failure, footer }: ListRows<Item>) {
  const items = read.items ?? toItems(read)
  const data = placeholder ? items : items.filter(item => item !== undefined)
  const keys = getRowKeys(data, getId)
  return {
    data,
    keyExtractor: (_item: Item | undefined, index: number) => keys[index]!,
    renderItem: ({ item }: { item: Item | undefined }) =>
      item === undefined ? (placeholder ?? null) : renderItem(item),
    onEndReached: read.fetchMore,
    onEndReachedThreshold: 2,
    ListEmptyComponent: (
      <ReadContent
        read={read}
        loader={<ActivityIndicator />}
        empty={empty}
        failure={{ containerStyle: styles.failure, ...failure }}
      >
        {() => null}
      </ReadContent>
    ),
    ListFooterComponent: (
      <>
        {read.retryNextPage && <RetryButton onPress={read.retryNextPage} />}
        {footer}
      </>
    ),
  }
}

/** Ends a list that could not go on. */
function RetryButton({ onPress }: { onPress: () => unknown }) {
  const { t } = useTranslation()
  return <Button type="tertiary" title={t('common.reloadButton')} onPress={() => void onPress()} />
}

const styles = StyleSheet.create(({ spacing }) => ({ failure: { paddingVertical: spacing.gridSize(6) } }))
