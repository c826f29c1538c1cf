import type { FlashListRef } from '@shopify/flash-list'
import { type ReactElement, type ReactNode, useRef, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { formatPattern } from '@/base/format/formatMoment'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { ReadList } from '@/common/reads/ReadList'
import { isLongList } from '@/core/reading/paging'
import { type PagedRead, usePagedList } from '@/core/reading/usePagedList'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import { Divider } from '@/design-system/atoms/Divider'
import { Typography } from '@/design-system/atoms/Typography'
import { useLocale } from '@/i18n/useLocale'
import type { PagingDetails } from '@/store/records/common'
import { DateRangePickerHeader, type DateRangePickerHeaderProps } from './DateRangePickerHeader'
import { findDayStarts, getEntryId, type HistoryEntry } from './entries'
import { HISTORY_PAGE_SIZE } from './period'
import { PinnedRange } from './PinnedRange'

type HistoryListProps<Entry> = {
  read: PagedRead<{ data?: Entry[]; paging?: PagingDetails }>
  range: DateRangePickerHeaderProps
  /** Above the range. */
  header?: ReactNode
  /** Takes the place of the range and its entries. */
  summary?: ReactNode
  renderItem: (entry: Entry) => ReactElement
  placeholder: ReactElement
  empty: string
}

/** What happened between two days, newest first and by day. */
export function HistoryList<Entry extends HistoryEntry>({
  read,
  range,
  header,
  summary,
  renderItem,
  placeholder,
  empty,
}: HistoryListProps<Entry>) {
  const locale = useLocale()
  const list = useRef<FlashListRef<Entry | undefined>>(null)
  const headerHeight = useRef(Infinity)
  const [isRangeAway, setIsRangeAway] = useState(false)
  const entries = usePagedList(read, {
    getItems: ({ data }) => data,
    getId: getEntryId,
    hasEqualEntries: true,
    pageSize: HISTORY_PAGE_SIZE,
  })
  const dayStarts = findDayStarts(entries.data)
  // A payment or a game may have ended above the list.
  useRefreshOnFocus(() => !isLongList(read.data) && read.refetch())

  return (
    <View style={styles.screen}>
      <ReadList
        ref={list}
        withCardSpacing={false}
        read={entries}
        getId={getEntryId}
        renderItem={entry => (
          <ContentColumn style={styles.column}>
            {dayStarts.has(entry) ? (
              <Typography.Subtitle1 role="heading" type="secondary" style={styles.day}>
                {formatPattern(entry.timestamp * 1000, 'PPPP', { locale })}
              </Typography.Subtitle1>
            ) : (
              <Divider />
            )}
            {renderItem(entry)}
          </ContentColumn>
        )}
        placeholder={
          <ContentColumn style={styles.column}>
            <Divider />
            {placeholder}
          </ContentColumn>
        }
        empty={empty}
        isHeaderOnly={!!summary}
        header={
          <View onLayout={({ nativeEvent }) => void (headerHeight.current = nativeEvent.layout.height)}>
            <ContentColumn style={styles.column}>
              {header}
              {summary ?? <DateRangePickerHeader {...range} />}
            </ContentColumn>
          </View>
        }
        onScroll={({ nativeEvent }) => setIsRangeAway(nativeEvent.contentOffset.y > headerHeight.current)}
        // Of events that are further apart, Android drops the last: the list would not know where it stands.
        scrollEventThrottle={16}
      />
      {isRangeAway && !summary && (
        <PinnedRange {...range} onPress={() => void list.current?.scrollToOffset({ offset: 0, animated: true })} />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  screen: { flex: 1 },
  column: { gap: 0 },
  day: { paddingTop: gridSize(2), paddingBottom: gridSize(0.5), fontWeight: 'bold' },
}))
