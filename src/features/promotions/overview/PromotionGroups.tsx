import { Fragment, type ReactElement, type ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { EmptyState } from '@/common/reads/EmptyState'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { type Failure, ReadContent } from '@/common/reads/ReadContent'
import { joinReads } from '@/core/reading/joinReads'
import type { Read } from '@/core/reading/Read'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Card } from '@/design-system/components/Card'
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

/** What a player has of one kind of promotion. Groups show as soon as they are read; one that failed says so in its place. */
export function PromotionGroups<Item>({ groups, renderCard, empty, failure, header }: PromotionGroupsProps<Item>) {
  const all = groups.flatMap(({ reads }) => reads)
  const unanswered = all.filter(({ data }) => !data)
  const hasItems = all.some(({ data }) => data?.length)
  if (!hasItems && !unanswered.length) return <EmptyState icon={IconSource.Cactus} {...empty} />
  if (unanswered.length === all.length)
    return (
      <ReadContent read={joinAll(unanswered)} loader={<ActivityIndicator />} failure={failure}>
        {() => null}
      </ReadContent>
    )

  return (
    <View style={styles.groups}>
      {hasItems && !!header && <View style={styles.row}>{header}</View>}
      {groups.map(({ title, reads }) => {
        const failed = reads.filter(({ data, isError }) => !data && isError)
        return (
          <Fragment key={title}>
            <PromotionGroup title={title}>{reads.flatMap(({ data = [] }) => data).map(renderCard)}</PromotionGroup>
            {!!failed.length && (
              <Card enableGutters style={styles.row}>
                <Card.Title role="heading">{title}</Card.Title>
                <ErrorStateActions {...failure} reload={joinAll(failed).refetch} />
              </Card>
            )}
          </Fragment>
        )
      })}
      {unanswered.some(({ isError }) => !isError) && (
        <View style={styles.row}>
          <ActivityIndicator />
        </View>
      )}
    </View>
  )
}

const joinAll = (reads: readonly Read<unknown>[]) => joinReads(Object.fromEntries(reads.entries()))

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // On a tablet small groups share a row.
  groups: { flexDirection: 'row', flexWrap: 'wrap', gap: gridSize(2) },
  row: { width: '100%' },
}))
