import type { ReactElement, ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { EmptyState } from '@/common/EmptyState'
import { type Failure, ReadContent } from '@/common/ReadContent'
import { joinReads } from '@/core/reading/joinReads'
import type { Read } from '@/core/reading/Read'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { IconSource } from '@/design-system/icons'
import { PromotionGroup } from './PromotionGroup'

type PromotionGroupsProps<Item> = {
  /** The groups in their order; `mapRead` makes several of one answer. */
  groups: readonly { title: string; reads: readonly Read<readonly Item[]>[] }[]
  /** Draws one promotion; it gives the element its key. */
  renderCard: (item: Item) => ReactElement
  empty: { title: string; description?: string }
  failure?: Failure
  /** Above the groups, when there are any. */
  header?: ReactNode
}

/** What a player has of one kind of promotion. Groups show as soon as they are read; one that failed takes none of the others along. */
export function PromotionGroups<Item>({ groups, renderCard, empty, failure, header }: PromotionGroupsProps<Item>) {
  const filled = groups
    .map(({ title, reads }) => ({ title, items: reads.flatMap(({ data = [] }) => data) }))
    .filter(({ items }) => items.length)
  const unanswered = groups.flatMap(({ reads }) => reads).filter(({ data }) => !data)
  if (!filled.length && !unanswered.length) return <EmptyState icon={IconSource.Cactus} {...empty} />

  return (
    <View style={styles.column}>
      {!!filled.length && header}
      {filled.map(({ title, items }) => (
        <PromotionGroup key={title} title={title}>
          {items.map(renderCard)}
        </PromotionGroup>
      ))}
      {!!unanswered.length && (
        <ReadContent
          read={joinReads(Object.fromEntries(unanswered.entries()))}
          loader={<ActivityIndicator />}
          failure={failure}
        >
          {() => null}
        </ReadContent>
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing }) => ({ column: { gap: spacing.gridSize(2) } }))
