import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { isTab, PageType, usePage, useTabByPage } from '@/core/contentful'
import type { AppParamList } from '@/core/screens/AppStack'
import { useParams } from '@/core/screens/useParams'

/** The page of the route and its chosen tab. The route names the tab, so that menus can tell where the player is. */
export function usePageTab() {
  const navigation = useNavigation<NativeStackNavigationProp<AppParamList, 'GamesHome'>>()
  const { urlIdentifier, tab: wantedPath } = useParams('GamesHome')
  const { data: page, isLoading, isError, refetch } = usePage({ urlIdentifier, pageType: PageType.Tabs })

  // While another page loads, the one before it stays in view.
  const isOwnPage = page?.urlIdentifier === urlIdentifier
  const tabs = page?.tabsCollection?.items.filter(isTab) ?? []
  const firstPath = tabs[0]?.pathName ?? undefined
  const selectedPath = wantedPath ?? firstPath
  const listedTab = selectedPath ? tabs.find(({ pathName }) => pathName === selectedPath) : undefined

  const isUnlisted = isOwnPage && !!wantedPath && !listedTab
  const unlisted = useTabByPage({ urlIdentifier, pathName: wantedPath ?? '' }, { enabled: isUnlisted })

  const selectTab = (tab: string) => navigation.setParams({ tab })
  const isWithoutTab = wantedPath === undefined
  useEffect(() => {
    if (isOwnPage && isWithoutTab && firstPath) navigation.setParams({ tab: firstPath })
  }, [firstPath, isOwnPage, isWithoutTab, navigation])

  return {
    page,
    tabs,
    selectedPath,
    tab: listedTab ?? (isUnlisted ? unlisted.data : undefined),
    selectTab,
    isLoading: isLoading || unlisted.isLoading,
    isError: isError && !page,
    refetch,
  }
}
