import { CommonActions, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { inCache } from '@/store/inCache'
import { GameMenuOverviewFormSheet } from './GameMenuOverviewFormSheet'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

const Stack = createNativeStackNavigator()
const Nothing = () => null

test.each([
  { open: ['Root', 'PlayGame'], left: ['Root'] },
  { open: ['Root', 'SearchGames', 'PlayGame'], left: ['Root', 'SearchGames'] },
  { open: ['Root', 'SearchGames'], left: ['Root', 'SearchGames'] },
  { open: ['PlayGame'], left: ['Root'] },
])('closing the game in the menu above $open leaves $left', async ({ open, left }) => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['Root', 'SearchGames', 'PlayGame'].map(name => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
        <Stack.Screen name="GameMenuOverviewFormSheet" component={GameMenuOverviewFormSheet} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache() },
  )
  const routes = [...open, 'GameMenuOverviewFormSheet'].map(name => ({ name }))
  await act(async () => navigationRef.dispatch(CommonActions.reset({ index: open.length, routes })))
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Close game' })))
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(left)
})
