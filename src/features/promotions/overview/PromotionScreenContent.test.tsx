import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { inCache } from '@/store/inCache'
import { PromotionScreenContent } from './PromotionScreenContent'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => async () => ({}) }))

const Stack = createNativeStackNavigator()
const Notifications = () => null
let won = ['Moon']

const Boosts = () => (
  <PromotionScreenContent
    tabs={[
      { id: 'boosts', label: 'Boosts', content: <Text>All boosts</Text> },
      { id: 'wins', label: 'Wins' },
    ]}
    history={{
      tab: 'wins',
      query: {
        queryKey: ['infinite', '/boosts'],
        queryFn: async () => ({ won }),
        initialPageParam: 0,
        getNextPageParam: () => undefined,
      },
      getItems: (page: { won: string[] }) => page.won,
      getId: name => name,
      renderItem: name => <Text>{name}</Text>,
      empty: 'None',
    }}
    reads={[]}
  />
)

const settle = (step: () => void = () => {}) =>
  act(async () => {
    step()
    await new Promise(resolve => setTimeout(resolve, 20))
  })

test('a notification opens its tab, with what is new, also on the screen that is open', async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="BoostsOverview" component={Boosts} />
        <Stack.Screen name="NotificationsFormSheet" component={Notifications} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache() },
  )
  const openFromNotification = async (params?: { view: string }) => {
    await settle(() => navigationRef.navigate('NotificationsFormSheet'))
    await settle(() => navigationRef.goBack())
    await settle(() => navigationRef.navigate('BoostsOverview', params))
  }
  const toWins = { view: 'wins' }
  await openFromNotification(toWins)
  await screen.findByText('Moon')
  won = ['Sun', 'Moon']
  await openFromNotification(toWins)
  await screen.findByText('Sun')

  await settle(() => void fireEvent.press(screen.getByText('Boosts')))
  await screen.findByText('All boosts')
  await openFromNotification(toWins)
  await screen.findByText('Sun')
  await openFromNotification()
  expect(await screen.findByText('All boosts')).toBeOnTheScreen()
})
