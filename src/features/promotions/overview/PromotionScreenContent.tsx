import { useNavigation, useRoute } from '@react-navigation/native'
import { type InvalidateOptions, type QueryKey, useQueryClient } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { isLongList } from '@/core/reading/paging'
import { useRefreshInFront } from '@/core/reading/useRefreshInFront'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import { SegmentedControl } from '@/design-system/components/SegmentedControl'
import { getGetPromotionCountsQueryKey } from '@/store/api/promotions'
import { PromotionHistory, type PromotionHistoryProps } from './PromotionHistory'
import { PromotionPage } from './PromotionPage'
import { type PromotionInfo, PromotionScreenHeader } from './PromotionScreenHeader'

type Tab = {
  id: string
  label: string
  /** Asks for attention. */
  hasDot?: boolean
  content?: ReactNode
}

export type PromotionScreenContentProps<Page, Item> = {
  title?: string
  /** Gives the title a button that explains it. */
  info?: PromotionInfo
  /** Between the title and the tabs. */
  children?: ReactNode
  /** The first one is open, unless the route names another as its `view`. */
  tabs?: readonly Tab[]
  /** The rows below the tab with the name `tab`. Without a name they are shown whichever tab is open. */
  history?: PromotionHistoryProps<Page, Item> & { tab?: string }
  /** What a pull reads anew beside the history and the counts. */
  reads: readonly QueryKey[]
}

export function PromotionScreenContent<Page, Item>({
  title,
  info,
  children,
  tabs = [],
  history,
  reads,
}: PromotionScreenContentProps<Page, Item>) {
  const client = useQueryClient()
  const navigation = useNavigation()
  // The route names the tab, as a notification may lead to another one while the screen is open.
  const { view } = (useRoute().params ?? {}) as { view?: string }
  const tab = tabs.find(({ id }) => id === view) ?? tabs[0]

  const refresh = (options?: InvalidateOptions) =>
    Promise.all(
      [...reads, getGetPromotionCountsQueryKey()].map(queryKey => client.invalidateQueries({ queryKey }, options)),
    )
  // Only cards in sight notice that their time is over.
  useRefreshInFront((_, options) => refresh(options))
  // A game, a message or the shop may have changed them. A long history would read all its pages anew.
  const refreshHistory = () =>
    history &&
    client.invalidateQueries({
      queryKey: history.query.queryKey,
      predicate: ({ state }) => !isLongList(state.data),
    })
  useRefreshOnFocus(() => Promise.all([refresh(), refreshHistory()]))

  const header = (
    <View style={styles.header}>
      {!!title && <PromotionScreenHeader title={title} info={info} />}
      {children}
      {tab && (
        <SegmentedControl
          options={tabs.map(({ label }) => label)}
          dots={tabs.map(({ hasDot = false }) => hasDot)}
          selectedIndex={tabs.indexOf(tab)}
          onChange={index => navigation.setParams({ view: tabs[index]?.id })}
        />
      )}
      {tab?.content}
      {/* The gap before it parts the header from the rows, if there is a header. */}
      <View />
    </View>
  )
  if (history) {
    const { tab: ownTab, ...list } = history
    const isOpen = !ownTab || ownTab === tab?.id
    return <PromotionHistory {...list} isOpen={isOpen} header={header} onRefresh={refresh} />
  }
  return <PromotionPage header={header} onRefresh={refresh} />
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  header: { gap: gridSize(2) },
}))
