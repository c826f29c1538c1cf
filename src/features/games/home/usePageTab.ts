import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { isTab, PageType, usePage, useTabByPage } from '@/core/contentful'
import { joinReads } from '@/core/reading/joinReads'
import { mapRead } from '@/core/reading/mapRead'
import type { AppParamList } from '@/core/screens/AppStack'
import { useParams } from '@/core/screens/useParams'

/** The page of the route and its chosen tab. The route names the tab, so that menus can tell where the player is. */
export function usePageTab() {
  const navigation = useNavigation<NativeStackNavigationProp<AppParamList, 'GamesHome'>>()
  const { urlIdentifier, tab: wantedPath } = useParams('GamesHome')
  const page = usePage({ urlIdentifier, pageType: PageType.Tabs })

  // While another page loads, the one before it stays in view.
  const isOwnPage = page.data?.urlIdentifier === urlIdentifier
  const tabs = page.data?.tabsCollection?.items.filter(isTab) ?? []
  const firstPath = tabs[0]?.pathName ?? undefined
  const selectedPath = wantedPath ?? firstPath
  const listedTab = (selectedPath && tabs.find(({ pathName }) => pathName === selectedPath)) || null

  // A link may name a tab that its page does not list, so both are read at once.
  const isListed = isOwnPage && !!listedTab
  const unlisted = useTabByPage({ urlIdentifier, pathName: wantedPath ?? '' }, { enabled: !!wantedPath && !isListed })

  const selectTab = (tab: string) => navigation.setParams({ tab })
  const isWithoutTab = wantedPath === undefined
  useEffect(() => {
    if (isOwnPage && isWithoutTab && firstPath) navigation.setParams({ tab: firstPath })
  }, [firstPath, isOwnPage, isWithoutTab, navigation])

  return {
    page: page.data,
    tabs,
    selectedPath,
    selectTab,
    /** The chosen tab; `null` when the site has no such page or tab. */
    tab:
      listedTab || !wantedPath
        ? mapRead(page, () => listedTab)
        : mapRead(joinReads({ page, unlisted }), answers => answers.unlisted),
  }
}
