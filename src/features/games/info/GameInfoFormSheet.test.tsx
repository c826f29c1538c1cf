import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { ToastDispatcher } from '@/design-system/toasts/ToastDispatcher'
import { useAuthStore } from '@/login/useAuthStore'
import { type AuthenticatedStartup, type GameV2, getGetAuthenticatedStartupQueryKey } from '@/store'
import { createCache, inCache } from '@/store/inCache'
import { GameInfoFormSheet } from './GameInfoFormSheet'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

const game: GameV2 = {
  id: 7,
  name: 'Moon Harbour',
  urlName: 'moon-harbour',
  gameStudio: { name: 'Kestrel', urlName: 'kestrel' },
  activeConfiguration: { hasDemo: true },
}
const Stack = createNativeStackNavigator()
const Page = () => null
const initialState = { routes: [{ name: 'Root' }, { name: 'GameInfoFormSheet', params: { game } }] }

function open(startup: AuthenticatedStartup) {
  const client = createCache()
  client.setQueryData(getGetAuthenticatedStartupQueryKey(), startup)
  useAuthStore.getState().setIsLoggedIn(true)
  render(
    <>
      <NavigationContainer ref={navigationRef} initialState={initialState}>
        <Stack.Navigator>
          <Stack.Screen name="Root" component={Page} />
          <Stack.Screen name="GameInfoFormSheet" component={GameInfoFormSheet} />
          <Stack.Screen name="PlayGame" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
      <ToastDispatcher />
    </>,
    { wrapper: inCache(client) },
  )
}
const getRoutes = () => navigationRef.getRootState()!.routes.map(({ name, params }) => ({ name, params }))

test('a player who may not play reads why in the sheet, once however often the game is pressed', () => {
  open({ allowedGames: { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['IdentityNotVerified'] } })
  for (const button of ['Play now', 'Play demo', 'Play now']) fireEvent.press(screen.getByText(button))

  expect(screen.getAllByText(/not allowed to play.*your identity has not been verified/)).toHaveLength(1)
  expect(getRoutes()).toHaveLength(2)
})

test('a game opens in place of its sheet', async () => {
  open({ allowedGames: { isAllowedToPlay: true } })
  await act(async () => fireEvent.press(screen.getByText('Play demo')))

  const params = { studioUrlName: 'kestrel', gameUrlName: 'moon-harbour', mode: 'demo' }
  expect(getRoutes()).toEqual([{ name: 'Root' }, { name: 'PlayGame', params }])
})
