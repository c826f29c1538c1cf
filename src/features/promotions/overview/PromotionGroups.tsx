import type { ReactElement, ReactNode } from 'react'
import { FlatList, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { chunk } from '@/base/chunk'
import { EmptyState } from '@/common/reads/EmptyState'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { type Failure, ReadContent } from '@/common/reads/ReadContent'
import { joinReads } from '@/core/reading/joinReads'
import type { Read } from '@/core/reading/Read'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Card } from '@/design-system/components/Card'
import { useGridDimensions } from '@/design-system/hooks/useGridDimensions'
import { IconSource } from '@/design-system/icons'
import { fillRows } from './fillRows'
import { GAP, MIN_CARD_WIDTH, PromotionGroup } from './PromotionGroup'

type PromotionGroupsProps<Item> = {
  /** The groups in their order; `mapRead` makes several of one answer. */
  groups: readonly { title: string; reads: readonly Read<readonly Item[]>[] }[]
  /** Draws one promotion; it gives the element its key. */
  renderCard: (item: Item) => ReactElement
  empty: { icon?: IconSource; title: string; description?: string }
  failure?: Failure
  /** Above the groups, when there are any. */
  header?: ReactNode
  /** Below them in any case. */
  footer?: ReactNode
}

/** What a player has of one kind of promotion. Groups show as soon as they are read; one that failed says so in its place. */
export function PromotionGroups<Item>({
  groups,
  renderCard,
  empty,
  failure,
  header,
  footer,
}: PromotionGroupsProps<Item>) {
  // On a tablet few cards make a group narrower, and small groups share a row.
  const { numColumns, itemWidth } = useGridDimensions({ gap: GAP, maxCardWidth: 432, minNumColumns: 1 })
  const getWidth = (columns: number) => columns * (itemWidth + GAP) - GAP
  const cardsPerRow = Math.max(1, Math.floor((getWidth(numColumns) - GAP) / (MIN_CARD_WIDTH + GAP)))

  const all = groups.flatMap(({ reads }) => reads)
  const unanswered = all.filter(({ data }) => !data)
  const hasItems = all.some(({ data }) => data?.length)

  const takeRow = (key: string, content: ReactNode) =>
    content
      ? [
          {
            columns: numColumns,
            element: (
              <View key={key} style={styles.whole}>
                {content}
              </View>
            ),
          },
        ]
      : []

  function drawGroup({ title, reads }: (typeof groups)[number]) {
    const cards = reads.flatMap(({ data = [] }) => data).map(renderCard)
    const columns = Math.min(cards.length, numColumns)
    const parts = chunk(cards, cardsPerRow).map((part, index, { length }) => ({
      columns,
      element: (
        <PromotionGroup
          key={`${title} ${index}`}
          title={title}
          width={getWidth(columns)}
          isFirst={index === 0}
          isLast={index === length - 1}
        >
          {part}
        </PromotionGroup>
      ),
    }))
    const failed = reads.filter(({ data, isError }) => !data && isError)
    const error = !!failed.length && (
      <Card enableGutters>
        <Card.Title role="heading">{title}</Card.Title>
        <ErrorStateActions {...failure} reload={joinAll(failed).refetch} />
      </Card>
    )
    return [...parts, ...takeRow(`${title} error`, error)]
  }

  function drawAll() {
    if (!hasItems && !unanswered.length) return takeRow('empty', <EmptyState icon={IconSource.Cactus} {...empty} />)
    if (unanswered.length === all.length)
      return takeRow(
        'state',
        <ReadContent read={joinAll(unanswered)} loader={<ActivityIndicator />} failure={failure}>
          {() => null}
        </ReadContent>,
      )
    return [
      ...takeRow('header', hasItems && header),
      ...groups.flatMap(drawGroup),
      ...takeRow('loader', unanswered.some(({ isError }) => !isError) && <ActivityIndicator />),
    ]
  }

  // Within another FlatList it draws only what is in sight there.
  return (
    <FlatList
      scrollEnabled={false}
      data={fillRows([...drawAll(), ...takeRow('footer', footer)], numColumns)}
      keyExtractor={([block]) => String(block!.element.key)}
      renderItem={({ item }) => <View style={styles.row}>{item.map(({ element }) => element)}</View>}
      initialNumToRender={3}
      windowSize={11}
    />
  )
}

const joinAll = (reads: readonly Read<unknown>[]) => joinReads(Object.fromEntries(reads.entries()))

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  whole: { width: '100%', marginBottom: GAP },
})
