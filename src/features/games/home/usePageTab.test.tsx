import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import type { AppParamList } from '@/core/screens/AppStack'
import type { GamesHomeParams } from '@/features/games/home/GamesHomeNavigationStack'
import { createCache, inCache } from '@/store/inCache'
import { usePageTab } from './usePageTab'

const toTab = (pathName: string | null) => ({ pathName, label: `${pathName} games` })
const pages: Record<string, (string | null)[]> = {
  casino: ['lobby', 'slots'],
  live: ['tables'],
  nameless: [null, 'x', null],
}

type Request = { query: string; variables: { urlIdentifier: string; pathName: string } }
const send = jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
  const { query, variables } = JSON.parse(request!.body as string) as Request
  const { urlIdentifier, pathName } = variables
  const unlisted = pathName === 'gone' ? [] : [toTab(pathName)]
  if (query.includes('query TabByPage')) return Response.json({ data: { tabCollection: { items: unlisted } } })
  const page = { urlIdentifier, tabsCollection: { items: [null, ...pages[urlIdentifier]!.map(toTab)] } }
  return Response.json({ data: { pageCollection: { items: [page] } } })
})
const client = createCache()
afterEach(() => {
  client.clear()
  send.mockClear()
})

const Stack = createNativeStackNavigator<AppParamList>()
const navigation = createNavigationContainerRef<AppParamList>()
const getTab = () => (navigation.getCurrentRoute()?.params as GamesHomeParams | undefined)?.tab

const Home = () => <Text>{usePageTab().tab.data?.label ?? 'no tab'}</Text>

async function open(params: GamesHomeParams) {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="GamesHome" component={Home} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache(client) },
  )
  await act(async () => {})
}

test.each([
  { urlIdentifier: 'casino', tab: undefined, shown: 'lobby games', named: 'lobby', reads: 1 },
  // The page may not list what a link names, so both are read at once.
  { urlIdentifier: 'casino', tab: 'slots', shown: 'slots games', named: 'slots', reads: 2 },
  { urlIdentifier: 'casino', tab: 'hidden', shown: 'hidden games', named: 'hidden', reads: 2 },
  { urlIdentifier: 'casino', tab: 'gone', shown: 'lobby games', named: 'lobby', reads: 2 },
  { urlIdentifier: 'casino', tab: '', shown: 'lobby games', named: 'lobby', reads: 1 },
  { urlIdentifier: 'nameless', tab: undefined, shown: 'null games', named: undefined, reads: 1 },
  { urlIdentifier: 'nameless', tab: '', shown: 'null games', named: '', reads: 1 },
  { urlIdentifier: 'nameless', tab: '-2', shown: 'null games', named: '-2', reads: 2 },
  { urlIdentifier: 'nameless', tab: 'gone', shown: 'null games', named: 'gone', reads: 2 },
])('$urlIdentifier with the tab $tab shows $shown', async ({ urlIdentifier, tab, shown, named, reads }) => {
  await open({ urlIdentifier, tab })
  expect(await screen.findByText(shown)).toBeOnTheScreen()
  expect(getTab()).toBe(named)
  expect(send).toHaveBeenCalledTimes(reads)
})

test('the tabs of the page before are none of the next one', async () => {
  await open({ urlIdentifier: 'casino' })
  act(() => navigation.setParams({ urlIdentifier: 'live', tab: undefined }))
  expect(getTab()).toBeUndefined()
  expect(await screen.findByText('tables games')).toBeOnTheScreen()
  expect(getTab()).toBe('tables')
})
