import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useLayoutEffect } from 'react'
import { ErrorStateActions } from '@/common/ErrorStateActions'
import { PageType, usePage } from '@/core/contentful'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { PlayLobbyWebview } from '@/features/play/PlayLobbyWebview'
import { comingPages } from '../comingRoutes'
import { ComingScreen } from '@/common/ComingScreen'
import type { NavigationContextKind, RootStackParamList } from '../routes'
import { GamesNavigator } from '../tabs/GamesNavigator'
import { RichContentNavigator } from '../tabs/RichContentNavigator'
import { RichTextNavigator } from '../tabs/RichTextNavigator'

/** A page of the CMS that is none of the tabs. */
export function RootPageScreen({ urlIdentifier, context }: { urlIdentifier: string; context: NavigationContextKind }) {
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParamList, 'Root'>>()
  const route = useRoute<RouteProp<RootStackParamList, 'Root'>>()
  const { data: page, isLoading, refetch } = usePage({ urlIdentifier })
  const title = page?.label ?? ''
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])

  function goBack() {
    if (navigation.canGoBack()) navigation.goBack()
    else navigation.reset({ index: 0, routes: [{ name: 'Root', params: { context } }] })
  }

  if (!page?.urlIdentifier)
    return (
      <SafeAreaScrollView edges={['top', 'right', 'bottom', 'left']}>
        {isLoading ? <ActivityIndicator /> : <ErrorStateActions reload={refetch} goBack={goBack} />}
      </SafeAreaScrollView>
    )

  if (comingPages.some(type => type === page.pageType)) return <ComingScreen name={title || route.name} />
  switch (page.pageType) {
    case PageType.Tabs:
      return <GamesNavigator label={title} initialParams={{ ...route.params, urlIdentifier: page.urlIdentifier }} />
    case PageType.Lobby:
      return (
        <PlayLobbyWebview
          gameStudioUrlName={page.gameStudioUrlName ?? ''}
          gameLobbyUrlName={page.gameLobbyUrlName ?? ''}
          goBack={goBack}
        />
      )
    case PageType.RichText:
      return <RichTextNavigator label={title} urlIdentifier={page.urlIdentifier} />
    case PageType.RichContent:
      return <RichContentNavigator label={title} urlIdentifier={page.urlIdentifier} />
    default:
      return null
  }
}
