import { useFocusEffect } from '@react-navigation/native'
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useCallback, useEffectEvent, useLayoutEffect, useState } from 'react'
import { DEFAULT_NAVIGATION_CONTEXT } from '@/base/constants'
import { useConfiguration, useNavigations } from '@/core/contentful'
import { resetTo } from '@/core/links/navigationRef'
import { useNavigationContextStore } from '@/core/preferences/useNavigationContextStore'
import type { AppParamList } from '@/core/screens/AppStack'
import { FasttrackNotificationsOpener } from '@/features/notifications/fasttrack/FasttrackNotificationsOpener'
import { useShowLimitOverview } from '@/features/responsible-gaming/sessions/useShowLimitOverview'
import { getContext, isInTabs, toContext } from './rootContent'
import { RootFallback } from './RootFallback'
import { RootPageScreen } from './RootPageScreen'
import { TabsNavigator } from './TabsNavigator'

type Props = NativeStackScreenProps<AppParamList, 'Root'>

/** The foot of the app: the tabs, or a page that is none of them. */
export function RootScreen({ navigation, route }: Props) {
  const [params] = useState(route.params)
  const [lastContext] = useState(() => useNavigationContextStore.getState().lastContext)
  const setLastContext = useNavigationContextStore(state => state.setLastContext)
  const { data: menus, isFetched: areMenusFetched } = useNavigations()
  const { data: configuration, isFetched: isConfigurationFetched } = useConfiguration()

  const wantedContext = toContext(params?.context)
  const context = getContext(wantedContext, lastContext, DEFAULT_NAVIGATION_CONTEXT)
  const urlIdentifier = params?.urlIdentifier

  // This is decided only once. If an editor removes the tab that was opened, the player may already be on another tab.
  const [hasTabs, setHasTabs] = useState<boolean>()
  const showsTabs = hasTabs ?? isInTabs(menus ?? [], context, urlIdentifier)
  if (menus && hasTabs === undefined) setHasTabs(showsTabs)

  // Tabs and pages read their parameters only once. If a link brings other parameters, they get a new screen: a page
  // opens above this one, and a tab replaces everything that is open.
  const follow = useEffectEvent((next: Props['route']['params']) => {
    const nextContext = getContext(next?.context, context, DEFAULT_NAVIGATION_CONTEXT)
    if (!menus || isInTabs(menus, nextContext, next?.urlIdentifier)) return resetTo({ name: 'Root', params: next })
    navigation.replaceParams(params)
    navigation.push('Root', next)
  })
  useLayoutEffect(() => {
    if (route.params !== params) follow(route.params)
  }, [route.params, params])

  useFocusEffect(
    useCallback(() => {
      if (wantedContext && showsTabs) setLastContext(wantedContext)
    }, [setLastContext, wantedContext, showsTabs]),
  )
  useShowLimitOverview(context)

  if (!(menus || areMenusFetched) || !(configuration || isConfigurationFetched)) return <RootFallback isLoading />
  if (!showsTabs) return <RootPageScreen urlIdentifier={urlIdentifier!} />
  return (
    <>
      <FasttrackNotificationsOpener />
      <TabsNavigator urlIdentifier={urlIdentifier} context={context} />
    </>
  )
}
