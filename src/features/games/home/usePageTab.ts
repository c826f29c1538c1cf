import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { isTab, PageType, type TabFragment, usePage, useTabByPage } from '@/core/contentful'
import { joinReads } from '@/core/reading/joinReads'
import { mapRead } from '@/core/reading/mapRead'
import type { AppParamList } from '@/core/screens/AppStack'
import { useParams } from '@/core/screens/useParams'

/** A tab is chosen by its path, which editors leave out, or forget to change in a copy. */
const withOwnPaths = (tabs: TabFragment[]) =>
  tabs.map((tab, index) => {
    const path = tab.pathName ?? ''
    const isTaken = tabs.findIndex(({ pathName }) => (pathName ?? '') === path) < index
    return isTaken ? { ...tab, pathName: `${path}-${index}` } : tab
  })

/**
 * The page of the route and its chosen tab: the first one, unless the route names another that the site knows. The route
 * then names the tab on show, so that menus can tell where the player is. An empty name chooses the tab without a path.
 */
export function usePageTab() {
  const navigation = useNavigation<NativeStackNavigationProp<AppParamList, 'GamesHome'>>()
  const { urlIdentifier, tab: wantedPath } = useParams('GamesHome')
  const page = usePage({ urlIdentifier, pageType: PageType.Tabs })

  // While another page loads, the one before it stays in view.
  const isOwnPage = page.data?.urlIdentifier === urlIdentifier
  const tabs = withOwnPaths(page.data?.tabsCollection?.items.filter(isTab) ?? [])
  const listedTab = tabs.find(({ pathName }) => (pathName ?? '') === wantedPath)

  // A link may name a tab that its page does not list, so both are read at once.
  const isListed = isOwnPage && !!listedTab
  const unlisted = useTabByPage({ urlIdentifier, pathName: wantedPath ?? '' }, { enabled: !!wantedPath && !isListed })
  const isUnknown = !listedTab && (!wantedPath || unlisted.data === null)
  const tab = isUnknown ? tabs[0] : listedTab

  const selectTab = (path: string) => navigation.setParams({ tab: path })
  const firstPath = tabs[0]?.pathName
  useEffect(() => {
    if (isOwnPage && isUnknown && firstPath) navigation.setParams({ tab: firstPath })
  }, [firstPath, isOwnPage, isUnknown, navigation])

  return {
    page: page.data,
    tabs,
    selectedPath: tab ? (tab.pathName ?? '') : wantedPath,
    selectTab,
    /** `null` when the site has no such page, or nothing on it. */
    tab:
      tab || !wantedPath
        ? mapRead(page, () => tab ?? null)
        : mapRead(joinReads({ page, unlisted }), answers => answers.unlisted),
  }
}
