import { useFocusEffect } from '@react-navigation/native'
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useCallback, useState } from 'react'
import { DEFAULT_NAVIGATION_CONTEXT } from '@/core/base/constants'
import { useConfiguration, useNavigations } from '@/core/contentful'
import { useNavigationContextStore } from '@/core/preferences/useNavigationContextStore'
import { useShowLimitOverview } from '@/core/prompts/useShowLimitOverview'
import type { AppParamList } from '@/core/screens/AppStack'
import { getContext, isInTabs, toContext } from './rootContent'
import { RootFallback } from './RootFallback'
import { RootPageScreen } from './RootPageScreen'
import { TabsNavigator } from './TabsNavigator'

/** The foot of the app: the tabs, or a page that is none of them. */
export function RootScreen({ route }: NativeStackScreenProps<AppParamList, 'Root'>) {
  const [lastContext] = useState(() => useNavigationContextStore.getState().lastContext)
  const setLastContext = useNavigationContextStore(state => state.setLastContext)
  const { urlIdentifier } = route.params ?? {}
  const wantedContext = toContext(route.params?.context)
  const context = getContext(wantedContext, lastContext, DEFAULT_NAVIGATION_CONTEXT)
  const { data: menus, isFetched: areMenusFetched } = useNavigations()
  const { data: configuration, isFetched: isConfigurationFetched } = useConfiguration()

  useFocusEffect(
    useCallback(() => {
      if (wantedContext) setLastContext(wantedContext)
    }, [setLastContext, wantedContext]),
  )
  useShowLimitOverview(context)

  if (!(menus || areMenusFetched) || !(configuration || isConfigurationFetched)) return <RootFallback isLoading />
  if (!isInTabs(menus ?? [], context, urlIdentifier))
    return <RootPageScreen urlIdentifier={urlIdentifier!} context={context} />
  return <TabsNavigator urlIdentifier={urlIdentifier} context={context} />
}
